import { CorvaneApiSignedInFactory, type HttpResponse } from '@/core/http';
import { HttpStatusCode } from '@/core/vocabulary';
import type { MemberDocument } from '@/features/documents';
import { addressIn } from '@/features/links';

import type { ExamReport } from './examReport';

/** The codes of one report, as the back end gave them. */
export type ExamReportParams = Pick<
  ExamReport,
  'cdAtendimento' | 'cdOcorrencia' | 'cdOrdem' | 'flTipoExame' | 'cdProcedimento' | 'flOrigem'
> & { flFormato: 'link' };

export class ExamResultReportService {
  routes = { examResultReport: '/v1/booked-flow/exams/medical-report' };

  async getExamResultReport(params: ExamReportParams, signal?: AbortSignal): Promise<HttpResponse<{ url?: string }>> {
    return CorvaneApiSignedInFactory().request({
      method: 'get',
      url: this.routes.examResultReport,
      params: { ...params },
      signal,
    });
  }
}

/**
 * Why a report has no file. `inPreparation`: it will come. `noContent`: the answer was a 204, which one screen takes
 * for a failure and the others for a report in preparation. `failed`: anything else.
 */
export type ReportTrouble = 'inPreparation' | 'noContent' | 'failed';

class NoReportFile extends Error {
  constructor(readonly trouble: ReportTrouble) {
    super(`The report has no file: ${trouble}`);
  }
}
export const troubleOf = (error: unknown): ReportTrouble => (error instanceof NoReportFile ? error.trouble : 'failed');

/** Asks for the address of a report's file, which serves for a while, and for anybody: it is kept in memory only. */
export async function getReportLink(report: ExamReport, signal?: AbortSignal): Promise<string> {
  const { cdAtendimento, cdOcorrencia, cdOrdem, flTipoExame, cdProcedimento, flOrigem } = report;
  const answer = await new ExamResultReportService().getExamResultReport(
    { cdAtendimento, cdOcorrencia, cdOrdem, flTipoExame, cdProcedimento, flOrigem, flFormato: 'link' },
    signal,
  );
  const link = addressIn(answer);
  if (link) return link;
  if (answer.statusCode === HttpStatusCode.notFound) throw new NoReportFile('inPreparation');
  throw new NoReportFile(answer.statusCode === HttpStatusCode.noContent ? 'noContent' : 'failed');
}

/** The report as a document. A link that is known already serves for the first try; later ones ask for another. */
export function documentOf(report: ExamReport, { link, signal }: { link?: string; signal?: AbortSignal } = {}) {
  let known = link;
  const source = {
    link: async () => {
      const given = known ?? (await getReportLink(report, signal));
      known = undefined;
      return given;
    },
  };
  return { kind: 'examReport', name: String(report.cdProcedimento), source } satisfies MemberDocument;
}

/** The report as others get it: two of one procedure have names of their own. */
export const copyOf = (report: ExamReport, wishes: Parameters<typeof documentOf>[1]) =>
  ({
    ...documentOf(report, wishes),
    kind: 'sharedExamReport',
    name: `${report.cdAtendimento}_${report.cdOrdem}`,
  }) satisfies MemberDocument;
