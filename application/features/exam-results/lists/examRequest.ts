import {
  code,
  dayAndTime,
  list,
  listOrNone,
  number,
  object,
  oneOf,
  optional,
  text,
  withDefault,
  type ValueOf,
} from '@/core/fields';
import type { TextKey } from '@/core/translations';
import type { IconName } from '@/design-system';

import type { ExamKind } from '../reports/examKind';
import { examReport } from '../reports/examReport';

export const ExamResultStatusEnum = {
  RELEASED: 'LIBERADO',
  AWAITING_RELEASE: 'AGUARDANDO',
  PARTIALLY_RELEASED: 'PARCIALMENTE LIBERADO',
} as const;

/** What a doctor asked for at once. */
export const examRequest = object({
  nuPedido: optional(code),
  /** "dd/MM/yyyy HH:mm:ss" */
  dtPedido: optional(dayAndTime),
  dsPrestadorJuridico: optional(text),
  dsTipoExame: optional(text),
  /** One of `ExamResultStatusEnum`. */
  dsStatus: optional(oneOf(ExamResultStatusEnum)),
  nmSolicitante: optional(text),
  laudos: listOrNone(examReport),
});
export type ExamRequest = ValueOf<typeof examRequest>;

export const examRequestPage = object({
  result: list(examRequest),
  total: withDefault(number, 0),
  totalPerPage: withDefault(number, 0),
});

export const kindTitles: Record<ExamKind, TextKey> = {
  laboratory: 'EXAM_RESULTS.LABORATORY_EXAM',
  image: 'EXAM_RESULTS.IMAGING_EXAM',
  both: 'EXAM_RESULTS.VARIOUS_EXAMS',
};

export const kindIcons: Record<ExamKind, IconName> = {
  laboratory: 'needle',
  image: 'radiology-box',
  both: 'clipboard-pulse-outline',
};
