import { hasFirebase } from './firebase';

export type EventParams = Record<string, string | number | boolean | null | undefined>;

const load = () => require('@react-native-firebase/analytics') as typeof import('@react-native-firebase/analytics');

export async function logEvent(name: string, params?: EventParams): Promise<void> {
  if (!hasFirebase()) return;
  const analytics = load();
  analytics.logEvent(analytics.getAnalytics(), name, params);
}
