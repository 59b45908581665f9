import { Platform } from 'react-native';

/** The version of Android's programming interface. Undefined on other systems. */
export const androidLevel = Platform.OS === 'android' ? Number(Platform.Version) : undefined;
