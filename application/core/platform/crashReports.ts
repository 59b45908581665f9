import { getCrashlytics, log, recordError as report, setAttributes } from '@react-native-firebase/crashlytics';
import { hasFirebase } from './firebase';

/** Name, message and stack leave the phone, nothing else that hangs on the error. */
export function recordError(error: Error): void {
  if (hasFirebase()) report(getCrashlytics(), error);
}

export async function setUserAttributes(attributes: Record<string, string>): Promise<void> {
  if (hasFirebase()) await setAttributes(getCrashlytics(), attributes);
}

export function logLine(message: string): void {
  if (hasFirebase()) log(getCrashlytics(), message);
}
