import { Platform } from 'react-native';

/** Where the phone's maps look for a place. */
export const mapAddress = (place: string): string =>
  `${Platform.OS === 'ios' ? 'maps://' : 'geo:'}0,0?q=${encodeURIComponent(place)}`;
