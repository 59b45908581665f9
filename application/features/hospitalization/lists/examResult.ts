import { listOrNone, object, text, withDefault, type ValueOf } from '@/core/fields';
import { t } from '@/core/translations';
import { examReport, kindOf } from '@/features/exam-results';

/** What a doctor asked for at once, with the report of each exam. */
export const examResult = object({
  dsTipoExame: withDefault(text, ''),
  nmSolicitante: withDefault(text, ''),
  laudos: listOrNone(examReport),
});
export type ExamResult = ValueOf<typeof examResult>;

export const titleOf = ({ dsTipoExame }: ExamResult) =>
  t(
    kindOf(dsTipoExame) === 'image'
      ? 'MY_HOSPITALIZATION.CARD_EXAMS.IMAGING_EXAM'
      : 'MY_HOSPITALIZATION.CARD_EXAMS.LABORATORY_EXAM',
  );
