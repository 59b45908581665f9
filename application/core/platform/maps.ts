import { Platform } from 'react-native';

/** The address that opens the phone's maps at a place. */
export const mapAddress = (place: string): string =>
  `${Platform.OS === 'ios' ? 'maps://' : 'geo:'}0,0?q=${encodeURIComponent(place)}`;
