import { appBrand } from '@/core/brand';
import { deviceInfo } from '@/core/platform/deviceInfo';
import { readTokenPayload } from '@/core/session';
import { SchedulingType } from '@/core/vocabulary';

/** Where the member came from; the booking steps tell what they know. */
export interface ReportBugParams {
  screen?: string;
  scheduleType?: string;
  specialty?: string;
  isTeleconsultation?: boolean;
}

const names: Record<string, string> = {
  [SchedulingType.health]: 'health',
  [SchedulingType.teleconsultation]: 'teleconsultation',
  [SchedulingType.odonto]: 'odonto',
  [SchedulingType.exam]: 'exam',
};

export function reportedBug(
  message: string,
  { screen, scheduleType = '', specialty, isTeleconsultation }: ReportBugParams,
  { token, timestamp }: { token?: string | null; timestamp: Date },
) {
  return {
    appBrand,
    userId: (token && readTokenPayload(token).data) || '',
    message,
    ...deviceInfo(),
    scheduleTypeName: names[scheduleType] ?? 'not schedule',
    isTeleconsultation: !!isTeleconsultation,
    // The database refuses a field without a value.
    ...(screen && { screen }),
    timestamp,
    specialty: specialty || 'not selected',
  };
}
