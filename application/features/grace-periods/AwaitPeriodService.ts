import { CorvaneApiSignedInFactory, type HttpResponse } from '@/core/http';

/** A specialty, or a group of them, that the member has to wait for. */
export interface GracePeriodItem {
  cdEspecialidade: number | string;
  dsGrupo: string;
}

export interface SpecialtiesResponse {
  especialidades: { cdEspecialidade: number | string; dsEspecialidade: string }[];
}

export class AwaitPeriodService {
  routes = {
    getAwaitPeriod: '/v1/booking-flow/odonto/grace-periods',
    getSpecialities: '/v1/booking-flow/health/specialties/specialties-localities',
  };

  async GetAwaitPeriod(): Promise<HttpResponse<GracePeriodItem[]>> {
    return CorvaneApiSignedInFactory().request({ method: 'get', url: this.routes.getAwaitPeriod });
  }

  async getSpecialities(params: { cdUf: string; nmCidade: string }): Promise<HttpResponse<SpecialtiesResponse>> {
    return CorvaneApiSignedInFactory().request({ method: 'get', url: this.routes.getSpecialities, params });
  }
}
