import { eventNames } from '@/core/reporting';
import type { TextKey } from '@/core/translations';

interface Kind {
  /** The name of the file, without its ending. `name` tells the document from others of its kind. */
  fileName: (name: string, isSaved: boolean) => string;
  saving: TextKey;
  saved: TextKey;
  notSaved: TextKey;
  notShared: TextKey;
  /** Logged once it is saved. */
  event?: string;
}

const document: Kind = {
  fileName: (name) => name,
  saving: 'COMMON.SAVING_DOCUMENT',
  saved: 'COMMON.DOCUMENT_SUCCESSFULLY_SAVED',
  notSaved: 'COMMON.ERROR_DOWNLOADING',
  notShared: 'COMMON.ERROR_SHARING',
};

/** Named by the code of its procedure. */
const examReport: Kind = {
  fileName: (code) => `Laudo-${code}`,
  saving: 'COMMON.SAVING_REPORT',
  saved: 'COMMON.SAVED_REPORT',
  notSaved: 'COMMON.UNABLE_SAVE_REPORT',
  notShared: 'COMMON.UNABLE_SHARE_REPORT',
};

/** What a document of each kind is called, what the member hears about it, and what is counted. */
const kinds = {
  document,
  letter: { ...document, fileName: (name, isSaved) => (isSaved ? `${name}_${Date.now()}` : name) },
  bill: {
    ...document,
    fileName: () => `boleto-${Date.now()}`,
    notSaved: 'COMMON.UNABLE_SAVE_DOCUMENT',
    event: eventNames.FINANCIAL_INVOICE_DOWNLOAD,
  },
  /** Named by year and month: "2026-03". */
  extract: {
    ...document,
    fileName: (period) => `CoParticipation-${period}-${Date.now()}`,
    notSaved: 'COMMON.UNABLE_SAVE_DOCUMENT',
    event: eventNames.FINANCIAL_COPARTICIPATION_DOWNLOAD,
  },
  /** Named by its year. */
  incomeTax: {
    ...document,
    fileName: (year) => `IR-${year}-${Date.now()}`,
    notSaved: 'COMMON.UNABLE_SAVE_DOCUMENT',
    event: eventNames.FINANCIAL_INCOME_TAX_DOWNLOAD,
  },
  /** All that are shared have one name. */
  refund: { ...document, fileName: (name, isSaved) => (isSaved ? name : 'reembolso') },
  examReport,
  /** Named by the codes of its attendance and its place there. */
  sharedExamReport: { ...examReport, fileName: (codes) => `laudo_${codes}` },
} satisfies Record<string, Kind>;

export type DocumentKind = keyof typeof kinds;

export const kindOf = (kind: DocumentKind = 'document'): Kind => kinds[kind];

/** A name from outside may hold a path, or signs that a phone does not take. */
export function fileNameOf(kind?: DocumentKind, name = '', isSaved = false): string {
  const own = kindOf(kind).fileName(name, isSaved).split(/[\\/]/).pop() ?? '';
  const clean = own
    .replace(/\.pdf$/i, '')
    .replace(/[\p{Cc}:*?"<>|%#]/gu, '')
    .replace(/^\.+/, '')
    .trim();
  return `${clean || 'documento'}.pdf`;
}
