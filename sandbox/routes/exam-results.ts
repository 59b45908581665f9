/*
 * Lists a member's exam requests and hands out links to their reports. The list routes start from
 * `examRequests(member)`, narrow it by what the query names and turn the rest into records; an
 * empty outcome returns undefined. A report is found by codes: `reportCodes` gives the names and
 * values that the query must repeat.
 */
import { brazilianDay } from '../frame/dates';
import { documentAddress, pageAddress } from '../frame/pages';
import { answer, area, refuse } from '../frame/route';
import { examRequests, reportCodes, reportRecords, requestRecord, statusOf, type ExamRequest } from '../members/exams';

/**
 * Compares the end of the written day, so a month with its year fits all days in it. An empty
 * month lets everything pass; with a month given, a request without a date drops out.
 */
const isAskedIn = (month: string) => (request: ExamRequest) =>
  !month || (request.askedAt !== undefined && brazilianDay(request.askedAt).endsWith(month));

/** The kind of an exam has two spellings. */
const withoutAccents = (kind: string) => kind.normalize('NFD').replace(/\p{M}/gu, '');

/** A laboratory has one file for all exams of a request that it has released. */
const inOneFile = ({ reports }: ExamRequest, { kind }: ExamRequest['reports'][number]) =>
  kind === 'L' ? reports.filter((other) => other.kind === kind && other.releasedAt).map(({ name }) => name) : [];

export default area({
  access: {
    // With the number of a stay in hospital: its exams. They show nowhere else.
    'GET /v1/booked-flow/exams/results': ({ member, query, headers }) => {
      const { dt_referencia: month = '', cdAtendimento: stay } = query;
      // Both sides fall back to an empty text, so a call without `cdAtendimento` finds just the
      // requests outside a stay.
      const found = examRequests(member)
        .filter((request) => String(request.stay ?? '') === (stay ?? ''))
        .filter(isAskedIn(month));
      return found.length > 0 ? found.map((request) => requestRecord(request, headers.host)) : undefined;
    },

    // Page by page, or all of them for those who name no page.
    'GET /v1/booked-flow/exams/requests': ({ member, query, headers }) => {
      // `dt_referencia` goes before `referenceDate`, which is used when the former is absent.
      const { statusType = '', referenceDate = '', examType = '', dt_referencia: month = referenceDate } = query;
      // `statusType` may name several states, parted by commas.
      const found = examRequests(member)
        .filter((request) => !request.stay && (!statusType || statusType.split(',').includes(statusOf(request))))
        .filter((request) => !examType || withoutAccents(request.kind) === examType)
        .filter(isAskedIn(month));
      if (found.length === 0) return undefined;
      const records = found.map((request) => requestRecord(request, headers.host));
      // Without a page the answer is a bare array, with one it is an object, so callers must know
      // which they asked for.
      if (!query.page) return records;
      // Pages count from 1 and hold 20 records unless a limit is named: page 2 takes index 20 to
      // 39. `total` counts the records before the cut.
      const [page, limit] = [Number(query.page), Number(query.limit) || 20];
      return { result: records.slice((page - 1) * limit, page * limit), total: records.length, totalPerPage: limit };
    },

    'GET /v1/booked-flow/exams/requests/:number/reports': ({ member, params, headers }) => {
      const request = examRequests(member).find(({ number }) => String(number) === params.number);
      return request && request.reports.length > 0 ? { laudos: reportRecords(request, headers.host) } : undefined;
    },

    'GET /v1/booked-flow/exams/medical-report': ({ member, query, headers }) => {
      for (const request of examRequests(member)) {
        for (const [place, report] of request.reports.entries()) {
          const codes = Object.entries(reportCodes(request, report, place));
          // All codes must agree, compared as text since the query holds text. A report not yet
          // released is passed over and ends in the same refusal as an unknown one.
          if (!report.releasedAt || codes.some(([name, code]) => query[name] !== String(code))) continue;
          if (report.file === 'inPreparation') return answer(404, { detail: 'Laudo em preparação' });
          // An expired file is no error here: the answer has the usual shape, but its link leads
          // to a page that says so.
          if (report.file === 'expired') return { url: pageAddress(headers.host, 'link-expirado') };
          const lines = [
            member.person.name,
            `Liberado em ${brazilianDay(report.releasedAt)}`,
            ...inOneFile(request, report),
          ];
          return { url: documentAddress(headers.host, `Laudo: ${report.name}`, ...lines) };
        }
      }
      return refuse(422, 'Laudo não encontrado.');
    },
  },
});
