export { getDocument, type DocumentSource } from './getDocument';
export type { DocumentKind } from './kinds';
export { useDocuments, type DocumentOutcome, type MemberDocument } from './useDocuments';
export { useDownloadFile } from './useDownloadFile';
