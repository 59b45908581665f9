import { SignedInService, type Params } from './SignedInService';

/** The first version of the back end for consultations and teleconsultations. */
export class SchedulingHealthService extends SignedInService {
  routes = {
    specialties: '/v1/booking-flow/health/specialties-localities',
    remoteUnits: '/v1/booking-flow/health/providers',
    units: '/v1/booking-flow/health/provider-location',
    dates: '/v1/booking-flow/health/dates',
    hours: '/v1/booking-flow/health/available-times',
    booked: '/v1/booked-flow/health/schedules',
    book: '/v1/booking-flow/health/book',
    reschedule: '/v1/booked-flow/health/reschedule',
  };

  getSpecialities = (params: Params, signal?: AbortSignal) => this.get(this.routes.specialties, params, signal);
  /** Loads the units that offer teleconsultations. */
  getClinics = (params: Params) => this.get(this.routes.remoteUnits, params);
  getProvidersByLocation = (params: Params) => this.getByChannel(this.routes.units, params);
  getDates = (params: Params) => this.get(this.routes.dates, params);
  getProviders = (params: Params) => this.get(this.routes.hours, params);
  getSchedules = (signal?: AbortSignal) => this.get(this.routes.booked, undefined, signal);
  createBook = (body: Params) => this.change(this.routes.book, body);
  updateBook = (body: Params) => this.change(this.routes.reschedule, body);
}
