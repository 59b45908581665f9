import { getAnalytics, logEvent as log } from '@react-native-firebase/analytics';
import { hasFirebase } from './firebase';

export type EventParams = Record<string, string | number | null | undefined>;

export async function logEvent(name: string, params?: EventParams): Promise<void> {
  if (hasFirebase()) log(getAnalytics(), name, params);
}
