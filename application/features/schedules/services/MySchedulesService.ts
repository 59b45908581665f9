import { CorvaneApiSignedInFactory, sharedNow, type HttpRequest, type HttpResponse } from '@/core/http';
import { twoDigits } from '@/core/utils';
import { returnCdPontoEntrada } from '@/core/vocabulary';

import type { ScheduleFiles } from './records';

export const ScheduleStatus = { SCHEDULED: 1, EFFECTIVE: 2, CANCELED: 3 } as const;
export const SurgeryOptionEnum = { CONFIRM: 1, CANCEL: 2 } as const;

/** The name that paths of the back end have for a kind of appointments. */
export type BookedFlow = 'exams' | 'health' | 'odonto';
type AppointmentNumber = number | string;

const isoDay = (year: number, month: number, day: number) => [year, twoDigits(month + 1), twoDigits(day)].join('-');

/** The year up to today. */
function lastYear() {
  const today = new Date(sharedNow());
  const [year, month, day] = [today.getFullYear(), today.getMonth(), today.getDate()];
  const daysOfMonth = new Date(year - 1, month + 1, 0).getDate();
  return { initial_date: isoDay(year - 1, month, Math.min(day, daysOfMonth)), end_date: isoDay(year, month, day) };
}

/** The protocol number has one of these names. */
interface Cancellation {
  nuProtocolo?: string;
  protocolo?: string;
  content?: { cancelProtocol?: string };
}

/** The member's booked appointments. */
export class MySchedulesService {
  routes = {
    getSchedules: '/v1/entry-flow/beneficiary/home',
    getSchedulesV2: '/v2/entry-flow/beneficiary/home',
    confirm: {
      exams: '/v1/booked-flow/exams/confirm',
      health: '/v1/booked-flow/health/confirm',
      odonto: '/v1/booked-flow/odonto/confirm',
    },
    cancel: {
      exams: '/v1/booked-flow/exams/cancel',
      health: '/v1/booked-flow/health/cancel',
      odonto: '/v1/booked-flow/odonto/cancel',
    },
    healthV2: '/v2/booking-flow/health/scheduled-appointments',
    surgeryAction: '/v2/booking-flow/surgery/confirm',
    getPreparoExams: '/v1/booked-flow/exams/preparo-exams',
    getSchedulesHistory: '/v2/booked-flow/health/scheduled-appointments/history',
    getSchedulesHistoryFiles: '/v1/telehealth/docs/emergency',
  };

  async getSchedules(): Promise<HttpResponse> {
    return this.get(this.routes.getSchedules);
  }

  async getSchedulesV2(): Promise<HttpResponse> {
    return this.get(this.routes.getSchedulesV2);
  }

  async confirmSchedule(type: BookedFlow, number: AppointmentNumber): Promise<HttpResponse> {
    const cdPontoEntrada = returnCdPontoEntrada();
    const body =
      type === 'exams'
        ? { nuExame: number, cdPontoEntrada, flConfirmado: 'S' }
        : { nuConsulta: number, cdPontoEntrada, flagConfirmado: 'S' };
    return this.change('patch', this.routes.confirm[type], body);
  }

  async confirmHealthScheduleV2(number: AppointmentNumber): Promise<HttpResponse> {
    const body = { number: String(number), confirmationFlag: 'S', entryPointCode: returnCdPontoEntrada() };
    return this.change('patch', this.routes.healthV2, body);
  }

  async cancelSchedule(type: BookedFlow, number: AppointmentNumber): Promise<HttpResponse<Cancellation>> {
    const cdPontoEntrada = returnCdPontoEntrada();
    const body = type === 'exams' ? { nuExame: number, cdPontoEntrada } : { nuConsulta: number, cdPontoEntrada };
    return this.change('post', this.routes.cancel[type], body);
  }

  async cancelHealthScheduleV2(number: AppointmentNumber): Promise<HttpResponse<Cancellation>> {
    const body = { number: Number(number), entry_point_code: returnCdPontoEntrada() };
    return this.change('delete', this.routes.healthV2, body);
  }

  async confirmSurgery(scheduleCode: AppointmentNumber): Promise<HttpResponse> {
    return this.change('post', this.routes.surgeryAction, { scheduleCode, option: SurgeryOptionEnum.CONFIRM });
  }

  async cancelSurgery(scheduleCode: AppointmentNumber): Promise<HttpResponse> {
    return this.change('post', this.routes.surgeryAction, { scheduleCode, option: SurgeryOptionEnum.CANCEL });
  }

  async getPreparoExams(cdTipoExame: AppointmentNumber, nuIdade: string): Promise<HttpResponse> {
    return this.get(this.routes.getPreparoExams, { cdTipoExame, nuIdade, cdPontoEntrada: returnCdPontoEntrada() });
  }

  async getSchedulesHistory(): Promise<HttpResponse> {
    return this.get(this.routes.getSchedulesHistory, { status: ScheduleStatus.SCHEDULED, ...lastYear() });
  }

  /** The documents of a past teleconsultation. */
  async getSchedulesHistoryFiles(appointmentIdPublic: string): Promise<HttpResponse<{ prescription?: ScheduleFiles }>> {
    return this.get(this.routes.getSchedulesHistoryFiles, { health_requester_id: appointmentIdPublic });
  }

  private get<Body>(url: string, params?: HttpRequest['params']): Promise<HttpResponse<Body>> {
    return CorvaneApiSignedInFactory().request({ method: 'get', url, params });
  }

  private change<Body>(method: HttpRequest['method'], url: string, body: unknown): Promise<HttpResponse<Body>> {
    return CorvaneApiSignedInFactory().request({ method, url, body, once: true });
  }
}
