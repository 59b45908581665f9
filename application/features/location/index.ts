import './texts';

import { later } from '@/design-system';

export { BreadcrumbsLocation } from './components/BreadcrumbsLocation';
export { CardLocation } from './components/CardLocation';
export { InfoLocationModal } from './components/InfoLocationModal';
export { MyLocationCard } from './components/MyLocationCard';
export { LocationNavigator } from './LocationNavigator';
export { findRecentPlace } from './places/findRecentPlace';
export { checkProximityNetworksHealth, useGeolocation } from './places/geolocation';
export { TypeLocalEnum, type LocationOption } from './places/options';
export { saveRecentLocation, type RecentLocation } from './places/recentLocation';
export { useLocationSelection } from './places/useLocationSelection';
export { reopenCities, requestLocation, type LocationAnswer, type LocationRequest } from './request';
export type { RadiusFilter } from './steps/RadiusDrawer';
export { useNeighborhoodChoice, type Neighborhood } from './steps/useNeighborhoodChoice';
export type { PhonePlace } from './steps/usePhonePlace';

export const PlaceOption = later(() => import('./steps/PlaceOption'), 'PlaceOption');
export const PlaceOptions = later(() => import('./steps/PlaceOptions'), 'PlaceOptions');
export const NeighborhoodList = later(() => import('./steps/NeighborhoodList'), 'NeighborhoodList');
export const NeighborhoodSearch = later(() => import('./steps/NeighborhoodSearch'), 'NeighborhoodSearch');
export const RadiusDrawer = later(() => import('./steps/RadiusDrawer'), 'RadiusDrawer');
