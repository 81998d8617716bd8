export type { HttpMetric, HttpOutcome } from './performance';

/** The browser's own developer tools time the requests. */
export const HttpMetrics: typeof import('./performance').HttpMetrics = {
  start: async () => ({ stop: async () => {} }),
};
