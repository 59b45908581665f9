import type { HttpMethod } from '@react-native-firebase/perf';

import { settings } from '@/core/settings';

import { hasFirebase } from './firebase';

const load = () => require('@react-native-firebase/perf') as typeof import('@react-native-firebase/perf');

export interface HttpMetric {
  stop(statusCode: number, contentType?: string): void;
}

/** Measures how long a request takes; its path is its name. Returns nothing in builds without Firebase. */
export function startHttpMetric(path: string, method: string): HttpMetric | undefined {
  if (!hasFirebase()) return undefined;
  const performance = load();
  // Measurements without a host are thrown away, so the address of the back end stands in front of the path.
  const metric = performance.httpMetric(performance.getPerformance(), settings.API_URL_V2 + path, method as HttpMethod);
  metric.start();
  return {
    stop(statusCode, contentType) {
      metric.setHttpResponseCode(statusCode);
      metric.setResponseContentType(contentType ?? null);
      metric.stop();
    },
  };
}
