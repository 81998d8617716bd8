import { keepReport } from './browserReports';

let brightness = 0.5;

async function set(level: number) {
  brightness = level;
  keepReport('brightness', 'set', level);
}

export const Brightness: typeof import('./brightness').Brightness = {
  get: async () => brightness,
  set,
  giveBack: set,
};
