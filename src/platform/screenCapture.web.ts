import { keepReport } from './services/browserReports';

/** Web pages can't block screenshots, so the calls are only recorded. */
export const ScreenCapture: typeof import('./screenCapture').ScreenCapture = {
  prevent: async () => keepReport('screenCapture', 'prevent'),
  allow: async () => keepReport('screenCapture', 'allow'),
};
