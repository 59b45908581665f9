import { FactoryKeys, provide } from '@/core/container';
import { returnCdPontoEntrada } from '@/core/vocabulary';

import { SignedInService, type Params } from './SignedInService';

export class SchedulingExamsService extends SignedInService {
  routes = {
    types: '/v1/booking-flow/exams/exam-type-location',
    last: '/v1/booked-flow/exams/schedules',
    authorization: '/v1/booking-flow/exams/authorization',
    booked: '/v1/entry-flow/beneficiary/schedules',
    prePassword: '/v1/booking-flow/exams/prepassword',
    password: '/v1/booking-flow/exams/password',
    neighborhoods: '/v1/geolocation/available-neighborhood-exam',
    units: '/v1/booking-flow/exams/provider-location',
    dates: '/v1/booking-flow/exams/dates',
    hours: '/v1/booking-flow/exams/available-times',
    book: '/v1/booking-flow/exams/book',
    reschedule: '/v1/booked-flow/exams/reschedule',
  };

  getExamTypeLocation = (params: Params, signal?: AbortSignal) => this.get(this.routes.types, params, signal);
  getLastSchedule = () =>
    this.get(this.routes.last, {
      cdStatus: '',
      dtInicial: '',
      dtFinal: '',
      cdPontoEntrada: returnCdPontoEntrada(),
    });
  getAuthorization = (cdTipoExame: number, signal?: AbortSignal) =>
    this.get(this.routes.authorization, { cdTipoExame, cdPontoEntrada: returnCdPontoEntrada() }, signal);
  getSchedules = (signal?: AbortSignal) => this.get(this.routes.booked, undefined, signal);

  // Checks the password of an authorized exam. The back end may accept a password only once, even if nothing is booked
  // with it.
  postPrePasswordValidation = (cdTipoExame: string, preSenhaAutorizada: string) =>
    this.change(this.routes.prePassword, { cdPontoEntrada: returnCdPontoEntrada(), cdTipoExame, preSenhaAutorizada });
  postPasswordValidation = (cdTipoExame: string, senhaAutorizada: string) =>
    this.change(this.routes.password, { cdPontoEntrada: returnCdPontoEntrada(), cdTipoExame, senhaAutorizada });

  getNeighborhoodsExam = (params: Params, signal?: AbortSignal) => this.get(this.routes.neighborhoods, params, signal);
  getProvidersByLocation = (params: Params) => this.get(this.routes.units, params);
  getDates = (params: Params) => this.get(this.routes.dates, { ...params, cdPontoEntrada: returnCdPontoEntrada() });
  getAvailableTimes = (params: Params) =>
    this.get(this.routes.hours, { cdPontoEntrada: returnCdPontoEntrada(), ...params });
  createBook = (body: Params) => this.change(this.routes.book, body);
  updateBook = (body: Params) => this.change(this.routes.reschedule, body);
}

export const schedulingExamsService = provide(FactoryKeys.ScheduleExamService, () => new SchedulingExamsService());
