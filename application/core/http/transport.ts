import axios, { isAxiosError, type AxiosRequestConfig, type AxiosResponse } from 'axios';
import { Platform } from 'react-native';

import { startHttpMetric, type HttpMetric } from '@/core/platform/httpMetrics';
import { settings } from '@/core/settings';

import { followClock } from './clock';

/**
 * Carries all requests of the app, so that listeners on it miss none. Its errors contain tokens: never log or report
 * them.
 */
export const transport = axios.create({
  // Without this, phones write each answer to their disk, where it stays readable after a sign-off and may even be given
  // to the next member. In browsers the back end's answers forbid it.
  headers: Platform.OS === 'web' ? {} : { 'Cache-Control': 'no-store' },
});

const metrics = new WeakMap<object, HttpMetric>();

/** Runs a measurement. If that fails, the request goes on as usual. */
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
    // The query of an address may contain a person's name, so only the path is measured.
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
  /** 0 if no answer came. */
  statusCode: number;
  body?: unknown;
  isTimeout?: boolean;
}

/**
 * The time-out that the phone gets. It is longer than any request takes, because `watch` ends requests; without a value
 * iPhones would end them after a minute.
 */
const DAY = 86_400_000;

/**
 * Ends a request once nothing has moved for `patience` milliseconds. On a slow network a request may take much longer,
 * as long as bytes still arrive.
 */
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

/** Sends a request once. Returns an answer whatever happens: a transport error never leaves this file. */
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
      // If the upload of a request is followed, browsers first ask another host for permission. That is needless for a
      // request that sends nothing.
      ...(config.data !== undefined && {
        onUploadProgress: (progress) => {
          watched.moved();
          onUploadProgress?.(progress);
        },
      }),
      onDownloadProgress: watched.moved,
    });
    // This is a web page, for example of a maintenance or of a hotel's network. Nobody knows what became of the
    // request.
    if (typeof data === 'string' && data.trimStart().startsWith('<')) return { statusCode: 0 };
    followClock(config.method, headers?.date);
    return { statusCode: status, body: filled(data) };
  } catch (error) {
    if (!isAxiosError(error)) return { statusCode: 0 };
    // An error with a good status means that the answer broke off.
    if (!error.response || error.response.status < 300) return { statusCode: 0, isTimeout: watched.hasEnded() };
    return { statusCode: error.response.status, body: filled(recordOf(error.response.data)) };
  } finally {
    watched.end();
  }
}

/** If there is no body, the transport returns an empty text. */
const filled = (body: unknown) => (body === '' ? undefined : body);

/** The body of an error is a JSON record, even if bytes were asked for. */
function recordOf(body: unknown): unknown {
  if (!(body instanceof ArrayBuffer)) return body;
  try {
    return JSON.parse(new TextDecoder().decode(body));
  } catch {
    return undefined;
  }
}
