import { CorvaneApiSignedInFactory, type HttpResponse } from '@/core/http';

type Query = Record<string, string | boolean | undefined>;

export class MedicaGuideService {
  routes = {
    getServicesRoute: '/v1/guide-flow/medical-guide/get-services',
    getSpecialtiesRoute: '/v1/guide-flow/medical-guide/get-specialties',
    getProvidersRoute: '/v1/guide-flow/medical-guide/get-providers',
    getProviderDetailsRoute: '/v1/guide-flow/medical-guide/get-providers-details',
    getUnitType: '/v1/guide-flow/medical-guide/type-network',
    getNeighborhoods: '/v1/guide-flow/medical-guide/get-districts',
  };

  getServices = (params: Query) => this.get(this.routes.getServicesRoute, params);
  getSpecialties = (params: Query) => this.get(this.routes.getSpecialtiesRoute, params);
  getProviders = (params: Query) => this.get(this.routes.getProvidersRoute, params);
  getProviderDetails = (params: Query) => this.get(this.routes.getProviderDetailsRoute, params);
  getUnitType = () => this.get(this.routes.getUnitType);
  getNeighborhoods = (params: Query) => this.get(this.routes.getNeighborhoods, params);

  private get(url: string, params?: Query): Promise<HttpResponse> {
    return CorvaneApiSignedInFactory().request({ method: 'get', url, params });
  }
}
