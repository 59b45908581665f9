import { later } from '@/design-system';

import type { AddressFormProps } from './form/AddressForm';

export type { AddressValues } from './form/addressFormSchema';
export type { GuideLocation } from './screens/FavoriteLocations/useFavoriteLocationsController';

// These files import the feature's texts themselves.
const form = () => import('./form/AddressForm');
const favorites = () => import('./screens/FavoriteLocations/FavoriteLocationsScreen');
const newAddress = () => import('./screens/NewAddress/NewAddressScreen');

export const AddressForm = later<'AddressForm', AddressFormProps>(form, 'AddressForm');
export const FavoriteLocationsScreen = later(favorites, 'FavoriteLocationsScreen');
export const NewAddressScreen = later(newAddress, 'NewAddressScreen');
