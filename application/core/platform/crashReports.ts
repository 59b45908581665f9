import { hasFirebase } from './firebase';
import { record } from './recorded';

const load = () => require('@react-native-firebase/crashlytics') as typeof import('@react-native-firebase/crashlytics');

/**
 * Reports the name, the message and the stack of an error. Other fields of it stay on the phone, because they may be
 * personal.
 */
export function recordError(error: Error): void {
  if (!hasFirebase()) return record('crashReports', error.name, error.message);
  const reports = load();
  reports.recordError(reports.getCrashlytics(), error);
}

export async function setUserAttributes(attributes: Record<string, string>): Promise<void> {
  if (!hasFirebase()) return;
  const reports = load();
  await reports.setAttributes(reports.getCrashlytics(), attributes);
}

export function logLine(message: string): void {
  if (!hasFirebase()) return;
  const reports = load();
  reports.log(reports.getCrashlytics(), message);
}
