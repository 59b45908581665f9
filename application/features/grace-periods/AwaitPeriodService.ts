import { list, object, text, type ValueOf } from '@/core/fields';
import { CorvaneApiSignedInFactory, type HttpResponse } from '@/core/http';

/** The specialties, or groups of them, that the member has to wait for. */
export const gracePeriods = list(object({ dsGrupo: text }));
export type GracePeriodItem = ValueOf<typeof gracePeriods>[number];

export const specialtiesAnswer = object({ especialidades: list(object({ dsEspecialidade: text })) });

export class AwaitPeriodService {
  routes = {
    getAwaitPeriod: '/v1/booking-flow/odonto/grace-periods',
    getSpecialities: '/v1/booking-flow/health/specialties/specialties-localities',
  };

  async GetAwaitPeriod(): Promise<HttpResponse> {
    return CorvaneApiSignedInFactory().request({ method: 'get', url: this.routes.getAwaitPeriod });
  }

  async getSpecialities(params: { cdUf: string; nmCidade: string }): Promise<HttpResponse> {
    return CorvaneApiSignedInFactory().request({ method: 'get', url: this.routes.getSpecialities, params });
  }
}
