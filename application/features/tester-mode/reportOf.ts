import { t } from '@/core/translations';

import { curlOf } from './curl';
import type { QALogEntry } from './types';

/** The address as the log shows it, with its query. */
export function shownUrl({ url, params = {} }: QALogEntry): string {
  const query = Object.entries(params)
    .filter(([, value]) => value !== undefined && value !== null)
    .map((pair) => pair.map((part) => encodeURIComponent(String(part))).join('='))
    .join('&');
  return query ? `${url}?${query}` : url;
}

export const jsonOf = (content: unknown) => JSON.stringify(content, null, 2) ?? '';

/** Everything about one request, as a text to pass on. */
export function reportOf(entry: QALogEntry): string {
  const part = (label: string, content: unknown) => `\n${label} ${jsonOf(content) || t('QA_MODE.THERE_IS_NO')}`;
  return [
    `${t('QA_MODE.REQUEST_URL')} ${shownUrl(entry)}`,
    t('QA_MODE.METHOD') + entry.method,
    t('QA_MODE.STATUS_CODE') + entry.status,
    `\n${t('QA_MODE.TEXT_CURL')} ${curlOf(entry)}`,
    part(t('QA_MODE.RESPONSE'), entry.data),
    part(t('QA_MODE.RESPONSE_HEADERS'), entry.responseHeaders),
    part(t('QA_MODE.REQUEST'), entry.request),
    part(t('QA_MODE.REQUEST_HEADERS'), entry.requestHeaders),
  ].join('\n');
}
