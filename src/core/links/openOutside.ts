import { handOver } from './handOver';

/** Opens an address outside the app. Where no app takes it, nothing happens. */
export const openOutside = (url: string): void => {
  handOver(url).catch(() => {});
};
