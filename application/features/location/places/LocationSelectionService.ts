import { FactoryKeys, provide } from '@/core/container';
import { list, object, optional, text } from '@/core/fields';
import { CorvaneApiSignedInFactory, type HttpResponse } from '@/core/http';

export const statesAnswer = object({ estados: list(object({ nmUf: optional(text), cdUf: optional(text) })) });
export const citiesAnswer = object({ cidades: list(object({ nmCidade: optional(text) })) });
export const authorizationStatesAnswer = object({
  items: list(object({ nmUf: optional(text), cdUf: optional(text) })),
});
export const localitiesAnswer = object({
  localidades: list(object({ nmLocal: optional(text), nmTipoLocal: optional(text), nmBairro: optional(text) })),
});
export const statesAnswerV2 = object({ content: list(object({ code: optional(text), name: optional(text) })) });
export const citiesAnswerV2 = object({ content: list(object({ city: optional(text) })) });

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
    authorizationStates: '/v1/authorization-flow/states',
    authorizationCities: '/v1/authorization-flow/nopagecities',
    verifyNearbyHealth: '/v1/booking-flow/health/verify-specialties',
    cityAt: '/v1/booking/health/geolocation/city-location',
  };

  odontoStates = (cdPlanoANS: string) => this.get('odontoStates', { cdPlanoANS });
  odontoCities = (cdUf: string, cdPlanoANS: string) => this.get('odontoCities', { cdUf, cdPlanoANS });
  healthStates = (cdPlanoANS: string) => this.get('healthStates', { cdPlanoANS });
  healthCities = (cdUf: string, cdPlanoANS: string) => this.get('healthCities', { cdUf, cdPlanoANS });
  odontoStatesBookingFlow = () => this.get('odontoStatesBookingFlow');
  odontoCitiesBookingFlow = (cdUf: string) => this.get('odontoCitiesBookingFlow', { cdUf });
  healthStatesBookingFlow = () => this.get('healthStatesBookingFlow');
  healthCitiesBookingFlow = (cdUf: string) => this.get('healthCitiesBookingFlow', { cdUf });
  healthStatesBookingFlowV2 = () => this.get('healthStatesBookingFlowV2');
  healthCitiesBookingFlowV2 = (code: string) => this.get('healthCitiesBookingFlowV2', { state_code: code });
  healthCitiesBookingRegionFlowV2 = (stateCode: string) => this.get('healthCitiesBookingRegionFlowV2', { stateCode });
  healthCitiesRegions = (stateCode: string) => this.get('healthCitiesRegions', { stateCode });
  examStates = () => this.get('examStates');
  examsCitiesRegions = (stateCode: string) => this.get('examsCitiesRegions', { stateCode });
  authorizationStates = () => this.get('authorizationStates');
  authorizationCities = (uf: string) => this.get('authorizationCities', { uf });
  /** 422 when the health network has nothing near the position. */
  verifyNearbyHealth = (latitude: number, longitude: number) =>
    this.get<{ success?: boolean }>('verifyNearbyHealth', { locationName: `${latitude},${longitude}` });
  getStateAndCityByGeolocation = (latitude: number, longitude: number) =>
    this.get('cityAt', { latitude: String(latitude), longitude: String(longitude) });

  private get<Body = unknown>(
    route: keyof typeof this.routes,
    params?: Record<string, string>,
  ): Promise<HttpResponse<Body>> {
    return CorvaneApiSignedInFactory().request({ method: 'get', url: this.routes[route], params });
  }
}

export const locationSelectionService = provide(
  FactoryKeys.LocationSelectionService,
  () => new LocationSelectionService(),
);
