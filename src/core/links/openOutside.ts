import { Linking } from '@/platform/linking';

/** Hands an address to the phone. Where no app takes it, nothing happens. */
export const openOutside = (url: string): void => {
  Linking.open(url).catch(() => {});
};
