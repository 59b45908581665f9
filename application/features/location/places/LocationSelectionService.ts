import { FactoryKeys, provide } from '@/core/container';
import { CorvaneApiSignedInFactory, type HttpResponse } from '@/core/http';

export interface StatesAnswer {
  estados: { nmUf?: string; cdUf?: string }[];
}
export interface CitiesAnswer {
  cidades: { nmCidade?: string }[];
}
export interface LocalitiesAnswer {
  localidades: { nmLocal?: string; nmTipoLocal?: string; nmBairro?: string }[];
}
export interface StatesAnswerV2 {
  content: { code?: string; name?: string }[];
}
export interface CitiesAnswerV2 {
  content: { city?: string }[];
}

/** The states and cities in which the member is served; each kind of care has lists of its own. */
export class LocationSelectionService {
  routes = {
    odontoStates: '/v1/guide-flow/dental-guide/get-states',
    odontoCities: '/v1/guide-flow/dental-guide/get-cities',
    healthStates: '/v1/guide-flow/medical-guide/get-states',
    healthCities: '/v1/guide-flow/medical-guide/get-cities',
    odontoStatesBookingFlow: '/v1/booking-flow/odonto/states',
    odontoCitiesBookingFlow: '/v1/booking-flow/odonto/cities',
    healthStatesBookingFlow: '/v1/booking-flow/health/states',
    healthCitiesBookingFlow: '/v1/booking-flow/health/cities',
    healthStatesBookingFlowV2: '/v2/booking-flow/health/states',
    healthCitiesBookingFlowV2: '/v2/booking-flow/health/cities',
    healthCitiesBookingRegionFlowV2: '/v2/booking-flow/health/localities',
    healthCitiesRegions: '/v1/booking-flow/health/localities',
    examStates: '/v1/booking-flow/exams/states',
    examsCitiesRegions: '/v1/booking-flow/exams/localities',
    verifyNearbyHealth: '/v1/booking-flow/health/verify-specialties',
  };

  odontoStates = (cdPlanoANS: string) => this.get<StatesAnswer>('odontoStates', { cdPlanoANS });
  odontoCities = (cdUf: string, cdPlanoANS: string) => this.get<CitiesAnswer>('odontoCities', { cdUf, cdPlanoANS });
  healthStates = (cdPlanoANS: string) => this.get<StatesAnswer>('healthStates', { cdPlanoANS });
  healthCities = (cdUf: string, cdPlanoANS: string) => this.get<CitiesAnswer>('healthCities', { cdUf, cdPlanoANS });
  odontoStatesBookingFlow = () => this.get<StatesAnswer>('odontoStatesBookingFlow');
  odontoCitiesBookingFlow = (cdUf: string) => this.get<CitiesAnswer>('odontoCitiesBookingFlow', { cdUf });
  healthStatesBookingFlow = () => this.get<StatesAnswer>('healthStatesBookingFlow');
  healthCitiesBookingFlow = (cdUf: string) => this.get<CitiesAnswer>('healthCitiesBookingFlow', { cdUf });
  healthStatesBookingFlowV2 = () => this.get<StatesAnswerV2>('healthStatesBookingFlowV2');
  healthCitiesBookingFlowV2 = (code: string) =>
    this.get<CitiesAnswerV2>('healthCitiesBookingFlowV2', { state_code: code });
  healthCitiesBookingRegionFlowV2 = (stateCode: string) =>
    this.get<LocalitiesAnswer>('healthCitiesBookingRegionFlowV2', { stateCode });
  healthCitiesRegions = (stateCode: string) => this.get<LocalitiesAnswer>('healthCitiesRegions', { stateCode });
  examStates = () => this.get<StatesAnswer>('examStates');
  examsCitiesRegions = (stateCode: string) => this.get<LocalitiesAnswer>('examsCitiesRegions', { stateCode });
  /** 422 when the health network has nothing near the position. */
  verifyNearbyHealth = (latitude: number, longitude: number) =>
    this.get<{ success: boolean }>('verifyNearbyHealth', { locationName: `${latitude},${longitude}` });

  private get<Body>(route: keyof typeof this.routes, params?: Record<string, string>): Promise<HttpResponse<Body>> {
    return CorvaneApiSignedInFactory().request({ method: 'get', url: this.routes[route], params });
  }
}

export const locationSelectionService = provide(
  FactoryKeys.LocationSelectionService,
  () => new LocationSelectionService(),
);
