import axios, { isAxiosError, type AxiosRequestConfig, type AxiosResponse } from 'axios';

import { startHttpMetric, type HttpMetric } from '@/core/platform/httpMetrics';
import { settings } from '@/core/settings';

import { followClock } from './clock';

/** Carries every request of the app, so that what listens here misses none. Its errors hold tokens: they go to no log or report. */
export const transport = axios.create({ transitional: { clarifyTimeoutError: true } });

const metrics = new WeakMap<object, HttpMetric>();

/** A metric that fails changes nothing about its request. */
function measured(work: () => void): void {
  try {
    work();
  } catch {
    // Only the measurement is lost.
  }
}

function stopMetric({ config, status, headers }: AxiosResponse): void {
  measured(() => metrics.get(config)?.stop(status, String(headers['content-type'] ?? '') || undefined));
}

transport.interceptors.request.use((config) => {
  measured(() => {
    // Queries may name a person.
    const [path = ''] = (config.url ?? '').split('?');
    const metric = startHttpMetric(path, (config.method ?? 'get').toUpperCase());
    if (metric) metrics.set(config, metric);
  });
  return config;
});
transport.interceptors.response.use(
  (response) => {
    stopMetric(response);
    return response;
  },
  (error) => {
    if (isAxiosError(error) && error.response) stopMetric(error.response);
    throw error;
  },
);

export interface Answer {
  /** 0 when none came. */
  statusCode: number;
  body?: unknown;
  isTimeout?: boolean;
}

/** Sends one request, once. Whatever happens is an answer; a transport error never leaves this file. */
export async function send(config: AxiosRequestConfig): Promise<Answer> {
  try {
    const { status, data, headers } = await transport.request({
      timeout: settings.HTTP_TIMEOUT,
      timeoutErrorMessage: 'timeout',
      ...config,
    });
    // A maintenance page, a firewall's or a hotel's: nobody knows what became of the request.
    if (typeof data === 'string' && data.trimStart().startsWith('<')) return { statusCode: 0 };
    followClock(config.method, headers?.date);
    return { statusCode: status, body: filled(data) };
  } catch (error) {
    if (!isAxiosError(error)) return { statusCode: 0 };
    // An error with a good status: the answer broke off.
    if (!error.response || error.response.status < 300) return { statusCode: 0, isTimeout: error.code === 'ETIMEDOUT' };
    return { statusCode: error.response.status, body: filled(recordOf(error.response.data)) };
  }
}

/** The transport gives an empty text where nothing came. */
const filled = (body: unknown) => (body === '' ? undefined : body);

/** An error's body is a record also where bytes were asked for. */
function recordOf(body: unknown): unknown {
  if (!(body instanceof ArrayBuffer)) return body;
  try {
    return JSON.parse(new TextDecoder().decode(body));
  } catch {
    return undefined;
  }
}
