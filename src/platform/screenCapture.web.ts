import { keepReport } from './browserReports';

/** A page cannot keep its window from being captured. */
export const ScreenCapture: typeof import('./screenCapture').ScreenCapture = {
  prevent: async () => keepReport('screenCapture', 'prevent'),
  allow: async () => keepReport('screenCapture', 'allow'),
};
