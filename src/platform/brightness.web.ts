import { keepReport } from './services/browserReports';

/** Web pages can't change the brightness, so the calls are only recorded. */
export const Brightness: typeof import('./brightness').Brightness = {
  raise: async () => keepReport('brightness', 'raise'),
  restore: async () => keepReport('brightness', 'restore'),
};
