import { sleep } from '@/core/sleep';
import { dispatch } from '@/core/store/store';

declare module '@/core/store/state' {
  interface StoreServices {
    /** Sends the requests of `renewSession`. It is in `api/auth`, which builds on this folder. */
    renewSession: () => Promise<void>;
  }
}

/** In milliseconds. A shopper doesn't wait longer for a renewal. */
const MAX_WAIT = 15_000;

let recent: Promise<void> | undefined;

/**
 * Renews the session, or opens a guest session if there is none. Resolves when the service has
 * answered, however long that takes.
 */
export function renewSession(): Promise<void> {
  const renewal = dispatch((_dispatch, _getState, services) => services.renewSession());
  recent ??= Promise.race([renewal, sleep(MAX_WAIT)]).finally(() => {
    recent = undefined;
  });
  return renewal;
}

/** Renews the session, and waits for it at most 15 seconds. */
export const waitForRenewal = (): Promise<void> => Promise.race([renewSession(), sleep(MAX_WAIT)]);

/** A renewal that is in progress, unless it has already taken 15 seconds. */
export const recentRenewal = (): Promise<void> | undefined => recent;
