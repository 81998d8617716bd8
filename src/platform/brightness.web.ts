import { keepReport } from './browserReports';

/** A page cannot change the light of its screen. */
export const Brightness: typeof import('./brightness').Brightness = {
  raise: async () => keepReport('brightness', 'raise'),
  giveBack: async () => keepReport('brightness', 'giveBack'),
};
