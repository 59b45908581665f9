import './texts';

export { AddressFields } from './form/AddressFields';
export { addressFormSchema, CheckBoxValueEnum, emptyAddress, type AddressValues } from './form/addressFormSchema';
export { useZipCodeLookup } from './form/useZipCodeLookup';
export { validateCEP } from './form/validateCEP';
export { ZipCodeField } from './form/ZipCodeField';
export { FavoriteLocationsScreen } from './screens/FavoriteLocations/FavoriteLocationsScreen';
export type { GuideLocation } from './screens/FavoriteLocations/useFavoriteLocationsController';
export { NewAddressScreen } from './screens/NewAddress/NewAddressScreen';
