import { keepReport } from './browserReports';

let brightness = 0.5;

export const Brightness: typeof import('./brightness').Brightness = {
  get: async () => brightness,
  async set(level) {
    brightness = level;
    keepReport('brightness', 'set', level);
  },
};
