// What a member's exams found: it feeds the exam results, and those of a stay in hospital.
import { clinics } from '../data/clinics';
import { brazilianDay, brazilianTime, inDays } from '../frame/dates';
import { pageAddress } from '../frame/pages';
import { kept } from '../frame/route';
import type { Member } from './types';

interface Report {
  name: string;
  procedure: string;
  kind: 'I' | 'L';
  releasedAt?: Date;
  hasPictures?: boolean;
  /** What its link leads to: the file; nothing yet; or a page, the link being too old. */
  file: 'ready' | 'inPreparation' | 'expired';
}

export interface ExamRequest {
  number: number;
  kind: string;
  askedAt?: Date;
  doctor: string;
  provider?: string;
  /** The stay in hospital that it belongs to. */
  stay?: number;
  reports: Report[];
}

const procedures: Record<string, [code: string, kind: Report['kind']]> = {
  'HEMOGRAMA COMPLETO': ['40304361', 'L'],
  'GLICEMIA DE JEJUM': ['40302040', 'L'],
  'TSH ULTRASSENSÍVEL': ['40316521', 'L'],
  'COLESTEROL TOTAL': ['40301605', 'L'],
  'RX DE TORAX': ['40805018', 'I'],
  'ULTRASSONOGRAFIA DE ABDOMEN TOTAL': ['40901122', 'I'],
  'RESSONANCIA DO JOELHO': ['41101316', 'I'],
};

function report(name: keyof typeof procedures, releasedAt?: Date, more: Partial<Report> = {}): Report {
  const [procedure, kind] = procedures[name] ?? ['', 'L'];
  return { name, procedure, kind, releasedAt, hasPictures: kind === 'I', file: 'ready', ...more };
}

const asked = (number: number, kind: string, askedAt: Date | undefined, reports: Report[], more = {}): ExamRequest => ({
  number,
  kind,
  askedAt,
  doctor: number % 2 ? 'ANA BEATRIZ LIMA' : 'RUI BASTOS',
  provider: clinics.laboratory.name,
  reports,
  ...more,
});

const at = (days: number, hour: number, minute = 0) => inDays(days, { hour, minute });

/** Older requests, a week apart. In the month four months ago there was none. */
function older(count: number): ExamRequest[] {
  const [, month = 0, year = 0] = brazilianDay(new Date()).split('/').map(Number);
  const quiet = brazilianDay(new Date(Date.UTC(year, month - 5, 15))).slice(3);
  return Array.from({ length: 60 }, (_, week) => -15 - week * 7)
    .filter((days) => brazilianDay(inDays(days)).slice(3) !== quiet)
    .slice(0, count)
    .map((days, index) =>
      asked(7006 + index, index % 3 ? 'LABORATORIAL' : 'IMAGEM', at(days, 9), [
        report(index % 3 ? 'COLESTEROL TOTAL' : 'ULTRASSONOGRAFIA DE ABDOMEN TOTAL', at(days + 2, 16)),
      ]),
    );
}

/** The number under which the hospital keeps a stay. */
export const stayCode = ({ person }: Member) => 730040 + Number(person.code.slice(-3));

const ofStay = (stay: number): ExamRequest[] =>
  [
    asked(8001, 'IMAGEM', at(-2, 8), [
      report('ULTRASSONOGRAFIA DE ABDOMEN TOTAL'),
      report('RX DE TORAX', at(-1, 10, 20)),
      report('RESSONANCIA DO JOELHO', at(-1, 15), { hasPictures: false }),
    ]),
    asked(8002, 'LABORATÓRIAL', at(-2, 7), [
      report('HEMOGRAMA COMPLETO', at(-2, 19)),
      report('GLICEMIA DE JEJUM', at(-1, 9)),
    ]),
    asked(8003, 'LABORATÓRIAL E IMAGEM', at(-1, 7), [report('TSH ULTRASSENSÍVEL', at(-1, 21))]),
    asked(8004, 'LABORATORIAL', at(0, 6), [report('HEMOGRAMA COMPLETO')]),
    asked(8005, 'LABORATÓRIAL', at(-1, 6), [report('COLESTEROL TOTAL', at(-1, 18), { file: 'inPreparation' })]),
  ].map((request) => ({ ...request, provider: clinics.hospital.name, stay }));

/** Newest first. */
export const examRequests = kept((member: Member): ExamRequest[] => {
  const { account, holder } = member;
  if (account.key === 'everyday') {
    return [
      asked(7001, 'LABORATORIAL', at(-4, 7, 30), [
        report('HEMOGRAMA COMPLETO', at(-3, 17, 30)),
        report('GLICEMIA DE JEJUM', at(-2, 8)),
        report('TSH ULTRASSENSÍVEL', at(-2, 8)),
      ]),
      asked(7101, 'LABORATORIAL', at(-5, 9), []),
      asked(7102, 'IMAGEM', at(-5, 10), [
        report('RX DE TORAX', at(-4, 12)),
        report('RESSONANCIA DO JOELHO', undefined, { hasPictures: false }),
      ]),
      asked(7103, 'VARIADOS', undefined, [report('HEMOGRAMA COMPLETO')], { provider: null }),
      asked(7002, 'IMAGEM', at(-6, 11), [
        report('RX DE TORAX', at(-5, 9, 15)),
        report('ULTRASSONOGRAFIA DE ABDOMEN TOTAL', at(-5, 10), { hasPictures: false }),
      ]),
      asked(7003, 'VARIADOS', at(-8, 8), [
        report('HEMOGRAMA COMPLETO', at(-7, 18)),
        report('RX DE TORAX', at(-7, 19)),
        report('RESSONANCIA DO JOELHO'),
      ]),
      asked(7004, 'LABORATÓRIAL', at(-10, 7), [
        report('GLICEMIA DE JEJUM', at(-9, 17)),
        report('COLESTEROL TOTAL', at(-9, 18), { file: 'inPreparation' }),
      ]),
      asked(7005, 'LABORATORIAL', at(-12, 7), [report('TSH ULTRASSENSÍVEL', at(-11, 17), { file: 'expired' })]),
      ...older(40),
    ];
  }
  if (account.key === 'cancelled') {
    return [
      asked(7201, 'LABORATORIAL', at(-120, 7), [report('HEMOGRAMA COMPLETO', at(-119, 17))]),
      asked(7202, 'IMAGEM', at(-150, 9), [report('RX DE TORAX', at(-149, 11))]),
    ];
  }
  if (account.key === 'family' && holder) {
    return [asked(7301, 'LABORATORIAL', at(-20, 7), [report('HEMOGRAMA COMPLETO', at(-19, 17))])];
  }
  return account.key === 'inHospital' && holder ? ofStay(stayCode(member)) : [];
});

export function statusOf({ number, reports }: ExamRequest): string {
  const released = reports.filter(({ releasedAt }) => releasedAt).length;
  // Exams of several kinds wait for each other.
  if (released === 0 || number === 7102) return 'AGUARDANDO';
  return released === reports.length ? 'LIBERADO' : 'PARCIALMENTE LIBERADO';
}

/** A report's own codes: its link is given for all of them together. */
export const reportCodes = (request: ExamRequest, { procedure, kind }: Report, place: number) => ({
  cdAtendimento: request.stay ?? 4_000_000 + request.number,
  cdOcorrencia: request.number % 1000,
  cdOrdem: place,
  cdProcedimento: procedure,
  flTipoExame: kind,
  flOrigem: kind === 'I' ? 'P' : 'M',
});

export const reportRecords = (request: ExamRequest, host: string | undefined) =>
  request.reports.map((report, place) => ({
    ...reportCodes(request, report, place),
    dsProcedimento: report.name,
    dtLaudo: report.releasedAt ? brazilianTime(report.releasedAt) : place % 2 ? '' : null,
    urlPacsmobile: report.hasPictures ? pageAddress(host, 'imagens-do-exame') : null,
  }));

export const requestRecord = (request: ExamRequest, host: string | undefined) => ({
  nuPedido: request.number,
  dtPedido: request.askedAt ? brazilianTime(request.askedAt) : null,
  cdPrestadorJuridico: 9001,
  dsPrestadorJuridico: request.provider,
  dsTipoExame: request.kind,
  dsStatus: statusOf(request),
  nmSolicitante: request.doctor,
  laudos: reportRecords(request, host),
});
