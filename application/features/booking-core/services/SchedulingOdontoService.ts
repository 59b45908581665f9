import { SignedInService, type Params } from './SignedInService';

export class SchedulingOdontoService extends SignedInService {
  routes = {
    specialties: '/v1/booking-flow/odonto/specialties',
    booked: '/v1/booked-flow/odonto/schedules',
    neighborhoods: '/v1/guide-flow/dental-guide/get-neighborhoods',
    units: '/v1/booking-flow/odonto/providers',
    guide: '/v1/guide-flow/dental-guide/providers',
    dates: '/v1/booking-flow/odonto/dates',
    hours: '/v1/booking-flow/odonto/available-times',
    address: '/v1/booking-flow/odonto/address-physical-providers',
    book: '/v1/booking-flow/odonto/book',
    reschedule: '/v1/booked-flow/odonto/reschedule',
  };

  getSpecialities = (params: Params, signal?: AbortSignal) => this.get(this.routes.specialties, params, signal);
  getSchedules = (signal?: AbortSignal) => this.get(this.routes.booked, undefined, signal);
  getDistrictsGuide = (params: Params, signal?: AbortSignal) =>
    this.get(this.routes.neighborhoods, { dsServico: 'CONSULTORIOS/CLINICAS', ...params }, signal);
  getProviders = (body: Params) => this.search(this.routes.units, body);
  getDentalGuideProviders = (body: Params) => this.search(this.routes.guide, body);
  getDates = (params: Params) => this.get(this.routes.dates, { ...params, tipoPesquisa: 'C' });
  getAvailableTimes = (params: Params) => this.get(this.routes.hours, params);
  getProvidersAddress = (params: Params) => this.get(this.routes.address, params);
  createBook = (body: Params) => this.change(this.routes.book, body);
  updateBook = (body: Params) => this.change(this.routes.reschedule, body);
}
