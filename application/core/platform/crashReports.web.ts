import { record } from './recorded';

export function recordError({ name, message }: Error): void {
  record('crashReports', name, message);
}

export async function setUserAttributes(attributes: Record<string, string>): Promise<void> {
  record('crashReports', 'setUserAttributes', attributes);
}

export function logLine(message: string): void {
  record('crashReports', 'logLine', message);
}
