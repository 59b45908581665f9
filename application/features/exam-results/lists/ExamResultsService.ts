import { CorvaneApiSignedInFactory, type HttpResponse } from '@/core/http';
import { returnCdPontoEntrada } from '@/core/vocabulary';

export interface ExamRequestsParams {
  /** One or several, with commas. */
  statusType: string;
  /** "MM/yyyy"; without it the last twelve months. */
  referenceDate?: string;
  examType?: string;
}

export class ExamResultsService {
  routes = {
    examResultsV1: '/v1/booked-flow/exams/results',
    examPartialResults: '/v1/booked-flow/exams/requests',
    reportResults: (number: string) => `/v1/booked-flow/exams/requests/${encodeURIComponent(number)}/reports`,
  };

  /** All at once, for a month ("MM/yyyy") or the last twelve. */
  getExamResultsV1 = (month?: string) =>
    this.get(this.routes.examResultsV1, {
      ...(month && { dt_referencia: month }),
      cdPontoEntrada: returnCdPontoEntrada(),
    });

  getExamPartialResults = (params: ExamRequestsParams & { page: number; limit: number }) =>
    this.get(this.routes.examPartialResults, { ...params, entryPoint: returnCdPontoEntrada() });

  getReportResults = (number: string) => this.get(this.routes.reportResults(number));

  private async get(url: string, params?: Record<string, unknown>): Promise<HttpResponse> {
    return CorvaneApiSignedInFactory().request({ method: 'get', url, params });
  }
}
