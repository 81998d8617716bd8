export type { HttpMetric, HttpOutcome } from './performance';

/** Not needed in browsers, whose developer tools measure requests. */
export const HttpMetrics: typeof import('./performance').HttpMetrics = {
  start: async () => ({ stop: async () => {} }),
};
