export const TYPE_LOG_ENUM = { request: 'request', response: 'response', error: 'error' } as const;

export const TAB_LABEL_ENUM = {
  response: 'response',
  responseHeaders: 'responseHeaders',
  requestParams: 'requestParams',
  requestHeaders: 'requestHeaders',
} as const;
export type TabLabel = keyof typeof TAB_LABEL_ENUM;

/** How many requests are kept. */
export const MAX_LOGS = 30;

/** One request with its answer, without secrets. */
export interface QALogEntry {
  id: number;
  type: keyof typeof TYPE_LOG_ENUM;
  /** Empty in the browser, where the back end has the page's own address. */
  baseURL: string;
  url: string;
  method: string;
  request?: unknown;
  requestHeaders?: Record<string, unknown>;
  params?: Record<string, unknown>;
  /** 0 when no answer came. */
  status?: number;
  responseHeaders?: Record<string, unknown>;
  data?: unknown;
}
