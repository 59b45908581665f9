import './texts';

export { addressFormSchema, CheckBoxValueEnum } from './form/addressFormSchema';
export { validateCEP } from './form/validateCEP';
export { FavoriteLocationsScreen } from './screens/FavoriteLocations/FavoriteLocationsScreen';
export type { GuideLocation } from './screens/FavoriteLocations/useFavoriteLocationsController';
export { NewAddressScreen } from './screens/NewAddress/NewAddressScreen';
