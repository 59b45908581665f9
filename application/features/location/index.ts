import './texts';

export { BreadcrumbsLocation, type LocationStep } from './components/BreadcrumbsLocation';
export { CardLocation } from './components/CardLocation';
export { EmptyState, type EmptyStateProps } from './components/EmptyState';
export { ErrorState } from './components/ErrorState';
export { InfoLocationModal } from './components/InfoLocationModal';
export { MyLocationCard } from './components/MyLocationCard';
export { useLocationPermission } from './device/useLocationPermission';
export { LocationNavigator } from './LocationNavigator';
export { useGeolocation } from './places/geolocation';
export { TypeLocalEnum, type LocationOption } from './places/options';
export { saveRecentLocation, type RecentLocation } from './places/recentLocation';
export type { LocationSource } from './places/sources';
export { useLocationSelection } from './places/useLocationSelection';
export {
  reopenCities,
  requestLocation,
  type LocationAction,
  type LocationAnswer,
  type LocationData,
  type LocationRequest,
  type LocationRequestParams,
} from './request';
