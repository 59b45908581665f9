import { code, dayAndTime, object, optional, text, withDefault, type ValueOf } from '@/core/fields';
import { readDate } from '@/core/utils';
import { webAddress } from '@/features/links';

export const FlExamEnum = { IMAGEM: 'I', LABORATORIAL: 'L' } as const;

/** What an exam found, or will find. Its codes go back as they came. */
export const examReport = object({
  cdAtendimento: optional(code),
  cdOcorrencia: optional(code),
  cdOrdem: optional(code),
  cdProcedimento: optional(code),
  flOrigem: optional(code),
  /** One of `FlExamEnum`. */
  flTipoExame: withDefault(text, ''),
  dsProcedimento: withDefault(text, ''),
  /** "dd/MM/yyyy HH:mm:ss"; none or empty until it is released. */
  dtLaudo: optional(dayAndTime),
  /** A page with the pictures. */
  urlPacsmobile: optional(text),
});
export type ExamReport = ValueOf<typeof examReport>;

export const isReleased = ({ dtLaudo }: ExamReport) => Boolean(dtLaudo?.trim());
export const isImage = ({ flTipoExame }: ExamReport) => flTipoExame.trim() === FlExamEnum.IMAGEM;

/** Tells a report from all others of the member. */
export const reportKey = ({ cdAtendimento, cdOcorrencia, cdOrdem }: ExamReport) =>
  [cdAtendimento, cdOcorrencia, cdOrdem].join('/');

/**
 * The report released last; of equal ones the first. One without a readable date comes last, as long as it is released.
 * Pictures, which have buttons of their own, count only where there is nothing else.
 */
export function getMostRecentReport(reports: ExamReport[]): ExamReport | undefined {
  const moment = ({ dtLaudo = '' }: ExamReport) => readDate(dtLaudo.trim()).getTime() || 0;
  const released = reports.filter(isReleased);
  const others = released.filter((report) => !isImage(report));
  return (others.length > 0 ? others : released).reduce<ExamReport | undefined>(
    (best, report) => (best && moment(best) >= moment(report) ? best : report),
    undefined,
  );
}

/** Where a browser shows an exam's pictures. */
export const picturesOf = (report: ExamReport) => (isImage(report) ? webAddress(report.urlPacsmobile) : undefined);
