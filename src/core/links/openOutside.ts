import { handOver } from './handOver';

/** Opens an address outside the app. Does nothing if no app can open it. */
export const openOutside = (url: string): void => {
  handOver(url).catch(() => {});
};
