import { SignedInService, type Params } from './SignedInService';

/** The second version of the back end for consultations and teleconsultations. */
export class SchedulingHealthServiceV2 extends SignedInService {
  routes = {
    specialties: '/v2/booking-flow/health/specialties-localities',
    description: '/v2/booking-flow/health/specialty-description',
    authorization: '/v1/booking-flow/health/speciality/authorization',
    dateAuthorization: '/v1/booking-flow/health/speciality/date/authorization',
    eligibility: '/v1/albenira/eligibility',
    acceptProgram: '/v1/albenira/accept-program',
    refuseProgram: '/v1/albenira/decline-program',
    neighborhoods: '/v1/booking-flow/health/districts',
    units: '/v2/booking-flow/health/provider-location',
    partners: '/v1/booking-flow/health/provider-location-support-accredited-merged',
    preview: '/v1/booking-flow/health/provider-location-preview',
    professionals: '/v1/booking-flow/health/get-provider',
    dates: '/v2/booking-flow/health/dates',
    hours: '/v2/booking-flow/health/providers',
    last: '/v2/booked-flow/health/scheduled-appointments/last',
    booked: '/v2/entry-flow/beneficiary/home',
    appointments: '/v2/booking-flow/health/scheduled-appointments',
  };

  getSpecialitiesRegionsV2 = (params: Params, signal?: AbortSignal) =>
    this.getByChannel(this.routes.specialties, params, signal);
  getDetailsSpeciality = (specialtyCode: number) => this.get(this.routes.description, { specialtyCode });
  getAuthorization = (speciality: number, signal?: AbortSignal) =>
    this.get(this.routes.authorization, { speciality }, signal);
  /** `dtConsulta` is written as "yyyyMMdd". */
  getAuthorizationByDate = (speciality: number | undefined, dtConsulta: string) =>
    this.get(this.routes.dateAuthorization, { speciality, dtConsulta, flTipo: 'M' });

  checkProgramEligibility = (params: Params) => this.get(this.routes.eligibility, params);
  acceptProgram = (phoneNumber = '') => this.change(this.routes.acceptProgram, { phoneNumber });
  refuseProgram = (phoneNumber = '') => this.change(this.routes.refuseProgram, { phoneNumber });

  getNeighborhoodsHealth = (params: Params, signal?: AbortSignal) =>
    this.get(this.routes.neighborhoods, params, signal);

  getClinicsRegionsV2 = (params: Params) => this.getByChannel(this.routes.units, params);
  getClinicsRegionsSupportAndCredentialsV2 = (params: Params) => this.get(this.routes.partners, params);
  verifyHasUnits = (params: Params) => this.getByChannel(this.routes.preview, params);

  getProvidersList = (params: Params) => this.get(this.routes.professionals, params);
  getDatesV2 = (params: Params) => this.getByChannel(this.routes.dates, params);
  getProvidersV2 = (params: Params) => this.getByChannel(this.routes.hours, params);

  getLastSchedulesV2 = () => this.get(this.routes.last, { status: 0 });
  getSchedulesV2 = (signal?: AbortSignal) => this.get(this.routes.booked, undefined, signal);
  createBookV2 = (body: Params) => this.change(this.routes.appointments, body);
  updateBookV2 = (body: Params) => this.change(this.routes.appointments, body, 'put');
}
