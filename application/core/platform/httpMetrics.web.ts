import type { HttpMetric } from './httpMetrics';

/** Adds a request to the browser's own measurements. */
export function startHttpMetric(path: string, method: string): HttpMetric {
  const start = performance.now();
  return {
    stop(statusCode, contentType) {
      performance.measure(`${method} ${path}`, { start, detail: { statusCode, contentType } });
    },
  };
}
