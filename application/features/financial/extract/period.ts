import { twoDigits } from '@/core/utils';

/** "2026-03": months in their order, and part of a document's name. */
export const periodOf = (month: Date) => `${month.getFullYear()}-${twoDigits(month.getMonth() + 1)}`;
/** "03/2026" */
export const monthText = (month: Date) => periodOf(month).split('-').reverse().join('/');

/** Older extracts are documents only. */
export const isDocumentOnly = (month: Date) => periodOf(month) <= '2024-11';
/** Up to March 2026 the regional operator had the extracts of its members. */
export const wasRegional = (month: Date) => periodOf(month) <= '2026-03';
