import type { AxiosResponse, InternalAxiosRequestConfig } from 'axios';

import { transport } from '@/core/http';
import { t } from '@/core/translations';

import { masked, maskedLink } from './masked';
import { TYPE_LOG_ENUM, type QALogEntry } from './types';

let lastId = 0;

function entryOf({ baseURL = '', url, method = 'GET', data, headers, params }: InternalAxiosRequestConfig): QALogEntry {
  return {
    id: (lastId += 1),
    type: TYPE_LOG_ENUM.request,
    baseURL,
    url: masked(baseURL ? url || baseURL : maskedLink(url ?? '')) || t('QA_MODE.UNKNOWN_URL'),
    method: method.toUpperCase(),
    request: masked(data),
    requestHeaders: masked({ ...headers }),
    params: masked(params),
  };
}

const answerOf = ({ status, headers, data }: AxiosResponse) => ({
  status,
  responseHeaders: masked({ ...headers }),
  data: masked(data),
});

/**
 * Hands over each request of the app once it has ended, with its answer. It changes nothing about any of them.
 * Gives the function that stops it.
 */
export function recordRequests(onEnd: (entry: QALogEntry) => void): () => void {
  const pending = new WeakMap<object, QALogEntry>();
  const end = (config: object | undefined, outcome: Partial<QALogEntry>) => {
    const entry = config && pending.get(config);
    if (!entry) return;
    pending.delete(config);
    onEnd({ ...entry, ...outcome });
  };

  const requests = transport.interceptors.request.use((config) => {
    pending.set(config, entryOf(config));
    return config;
  });
  const answers = transport.interceptors.response.use(
    (response) => {
      end(response.config, { type: TYPE_LOG_ENUM.response, ...answerOf(response) });
      return response;
    },
    (error) => {
      const answer = error?.response && answerOf(error.response);
      end(error?.config, {
        type: TYPE_LOG_ENUM.error,
        status: 0,
        ...answer,
        data: answer?.data || masked(String(error?.message ?? '')),
      });
      throw error;
    },
  );
  return () => {
    transport.interceptors.request.eject(requests);
    transport.interceptors.response.eject(answers);
  };
}
