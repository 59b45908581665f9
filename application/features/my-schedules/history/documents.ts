import { listOrNone, object, optional, shownAsOne, text, withDefault } from '@/core/fields';
import { readAnswer } from '@/core/http';
import type { TextKey } from '@/core/translations';
import { MySchedulesService } from '@/features/schedules';

/** The kinds of documents, in the order in which they are shown. */
export const ScheduleHistoryFileTypes = {
  MEDICAL_CERTIFICATE: 'atestados',
  DOCTORS_PRESCRIPTION: 'medicamentos',
  REPORT_CERTIFICATE: 'relatorios',
  EXAM_REQUEST: 'exames',
} as const;
export type ScheduleHistoryFileTypes = (typeof ScheduleHistoryFileTypes)[keyof typeof ScheduleHistoryFileTypes];

export const fileTexts: Record<ScheduleHistoryFileTypes, { title: TextKey; failure: TextKey }> = {
  atestados: {
    title: 'SCHEDULE_HISTORY.MEDICAL_CERTIFICATE',
    failure: 'SCHEDULE_HISTORY.MEDICAL_CERTIFICATE_LOAD_ERROR',
  },
  medicamentos: {
    title: 'SCHEDULE_HISTORY.MEDICAL_PRESCRIPTION',
    failure: 'SCHEDULE_HISTORY.MEDICAL_PRESCRIPTION_LOAD_ERROR',
  },
  relatorios: {
    title: 'SCHEDULE_HISTORY.REPORT_CERTIFICATE',
    failure: 'SCHEDULE_HISTORY.REPORT_CERTIFICATE_LOAD_ERROR',
  },
  exames: {
    title: 'SCHEDULE_HISTORY.ATTENDANCE_CERTIFICATE',
    failure: 'SCHEDULE_HISTORY.ATTENDANCE_CERTIFICATE_LOAD_ERROR',
  },
};

const files = listOrNone(object({ id: withDefault(text, ''), url: text }));
const documents = object({
  prescription: optional(shownAsOne({ atestados: files, medicamentos: files, relatorios: files, exames: files })),
});

export interface ScheduleFile {
  type: ScheduleHistoryFileTypes;
  url: string;
  /** Its place among those of its kind, from 1. */
  number: number;
}

/** What the professional issued in a teleconsultation. Fails when that cannot be known. */
export async function getScheduleFiles(appointmentIdPublic: string): Promise<ScheduleFile[]> {
  const answer = await new MySchedulesService().getSchedulesHistoryFiles(appointmentIdPublic);
  const { prescription } = readAnswer(answer, documents, 'documents') ?? {};
  const found = Object.values(ScheduleHistoryFileTypes).flatMap((type) =>
    (prescription?.[type] ?? []).map(({ url }, place) => ({ type, url, number: place + 1 })),
  );
  if (found.length === 0 && prescription?.isWhole === false) throw new Error('No document could be read.');
  return found;
}
