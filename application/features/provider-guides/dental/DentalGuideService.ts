import { CorvaneApiSignedInFactory, type HttpResponse } from '@/core/http';

type Query = Record<string, string | number | undefined>;

export interface DentalSearch {
  cdEspecialidade: string;
  dsTipo: string;
  tpLocalidade: string;
  /** One entry without a name stands for the whole city. */
  filtroBairro: readonly { uf?: string; cidade?: string; bairro: string; district?: string }[];
  /** Around a position. */
  nmLocal?: string;
  distancia?: string;
}

export class DentalGuideService {
  routes = {
    services: '/v1/guide-flow/dental-guide/get-services',
    specialities: '/v1/guide-flow/dental-guide/get-specialties',
    neighborhoods: '/v1/guide-flow/dental-guide/get-neighborhoods',
    providers: '/v1/guide-flow/dental-guide/providers',
    providersDetails: '/v1/guide-flow/dental-guide/get-providers-details',
    franchiseTable: '/v1/booking-flow/odonto/procedure',
  };

  getServices = (params: Query) => this.get(this.routes.services, params);
  getSpecialities = (params: Query) => this.get(this.routes.specialities, params);
  getNeighborhoods = (params: Query) => this.get(this.routes.neighborhoods, params);
  getProvidersDetails = (params: Query) => this.get(this.routes.providersDetails, params);
  getFranchiseTable = (params: Query) => this.get(this.routes.franchiseTable, params);
  getProviders = (body: DentalSearch): Promise<HttpResponse> =>
    CorvaneApiSignedInFactory().request({ method: 'post', url: this.routes.providers, body });

  private get(url: string, params: Query): Promise<HttpResponse> {
    return CorvaneApiSignedInFactory().request({ method: 'get', url, params });
  }
}
