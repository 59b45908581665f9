import { eventNames } from '@/core/reporting';
import type { TextKey } from '@/core/translations';

interface Kind {
  /** The name of the file, without its ending. `name` tells the document from others of its kind. */
  fileName: (name: string, isSaved: boolean) => string;
  /** Without it the pressed button alone shows that it is being saved. */
  saving?: TextKey;
  /** Without it Android shows the file in place of words; on an iPhone the member has just put it somewhere. */
  saved?: TextKey;
  notSaved: TextKey;
  notShared: TextKey;
  /** What the share sheet calls it, in place of the file's name. */
  sharedAs?: string;
  /** Logged once it is saved. */
  event?: string;
  /** How long the words about the outcome stay, in milliseconds. */
  duration?: number;
}

const document = {
  fileName: (name) => name,
  saving: 'COMMON.SAVING_DOCUMENT',
  saved: 'COMMON.DOCUMENT_SUCCESSFULLY_SAVED',
  notSaved: 'COMMON.ERROR_DOWNLOADING',
  notShared: 'COMMON.ERROR_SHARING',
} satisfies Kind;

const financial: Kind = {
  ...document,
  saving: undefined,
  notSaved: 'COMMON.UNABLE_SAVE_DOCUMENT',
  duration: 2000,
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
    ...financial,
    fileName: () => `boleto-${Date.now()}`,
    event: eventNames.FINANCIAL_INVOICE_DOWNLOAD,
  },
  /** A bill of the regional operator. */
  linkedBill: { ...document, fileName: () => `boleto-${Date.now()}`, saving: undefined, saved: undefined },
  /** Named by year and month: "2026-03". */
  extract: {
    ...financial,
    fileName: (period) => `CoParticipation-${period}-${Date.now()}`,
    event: eventNames.FINANCIAL_COPARTICIPATION_DOWNLOAD,
  },
  /** Named by its year. */
  incomeTax: {
    ...financial,
    fileName: (year) => `IR-${year}-${Date.now()}`,
    event: eventNames.FINANCIAL_INCOME_TAX_DOWNLOAD,
  },
  /** All that are shared have one name. */
  refund: { ...document, fileName: (name, isSaved) => (isSaved ? name : 'reembolso'), sharedAs: 'PDF' },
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
