import axios, { isAxiosError, type AxiosRequestConfig, type AxiosResponse } from 'axios';

import { startHttpMetric, type HttpMetric } from '@/core/platform/httpMetrics';
import { settings } from '@/core/settings';

import { followClock } from './clock';

/** Carries every request of the app, so that what listens here misses none. Its errors hold tokens: they go to no log or report. */
export const transport = axios.create();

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

/** Longer than any request takes: phones must not end one by themselves. Without a time iPhones wait for a minute. */
const DAY = 86_400_000;

/** Ends a request in which nothing has moved for so long. However slow the network is, bytes that still move arrive. */
function watch(patience: number, signal?: AxiosRequestConfig['signal']) {
  const stop = new AbortController();
  const cancel = () => stop.abort();
  if (signal?.aborted) cancel();
  signal?.addEventListener?.('abort', cancel);
  let isTimeout = false;
  const wait = () =>
    setTimeout(() => {
      isTimeout = true;
      cancel();
    }, patience);
  let timer: ReturnType<typeof setTimeout> | undefined = wait();
  return {
    signal: stop.signal,
    hasEnded: () => isTimeout,
    moved: () => {
      if (timer === undefined) return;
      clearTimeout(timer);
      timer = wait();
    },
    end: () => {
      clearTimeout(timer);
      timer = undefined;
      signal?.removeEventListener?.('abort', cancel);
    },
  };
}

/** Sends one request, once. Whatever happens is an answer; a transport error never leaves this file. */
export async function send({
  timeout = settings.HTTP_TIMEOUT,
  signal,
  onUploadProgress,
  ...config
}: AxiosRequestConfig): Promise<Answer> {
  const watched = watch(timeout, signal);
  try {
    const { status, data, headers } = await transport.request({
      ...config,
      timeout: DAY,
      signal: watched.signal,
      // Browsers ask other hosts for leave before a request whose upload is followed: not for one that sends nothing.
      ...(config.data !== undefined && {
        onUploadProgress: (progress) => {
          watched.moved();
          onUploadProgress?.(progress);
        },
      }),
      onDownloadProgress: watched.moved,
    });
    // A maintenance page, a firewall's or a hotel's: nobody knows what became of the request.
    if (typeof data === 'string' && data.trimStart().startsWith('<')) return { statusCode: 0 };
    followClock(config.method, headers?.date);
    return { statusCode: status, body: filled(data) };
  } catch (error) {
    if (!isAxiosError(error)) return { statusCode: 0 };
    // An error with a good status: the answer broke off.
    if (!error.response || error.response.status < 300) return { statusCode: 0, isTimeout: watched.hasEnded() };
    return { statusCode: error.response.status, body: filled(recordOf(error.response.data)) };
  } finally {
    watched.end();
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
