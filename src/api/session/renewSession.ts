import { sleep } from '@/core/sleep';
import { dispatch } from '@/core/store/store';
import { EventBus } from '@/platform/eventBus';
import { AuthService } from './AuthService';

declare module '@/core/store/state' {
  interface StoreServices {
    /** Tries once to renew the session. It is in `api/auth`, which builds on this folder. */
    authenticateUser: () => Promise<boolean>;
  }
}

// In milliseconds
const FIRST_PAUSE = 1_000;
const MAX_PAUSE = 30_000;
/** A shopper doesn't wait longer for a renewal. */
const MAX_WAIT = 15_000;

let isCutOff = false;
let renewal: Promise<void> | undefined;
let recent: Promise<void> | undefined;
let endPause = () => {};

/** Reports the end of an outage, so that the app loads what is missing. */
export function noteOutage(isNow: boolean): void {
  const isOver = isCutOff && !isNow;
  isCutOff = isNow;
  if (isOver) EventBus.emit('connection:restored');
}

const pauseFor = (milliseconds: number) =>
  new Promise<void>((resolve) => {
    endPause = resolve;
    setTimeout(resolve, milliseconds);
  });

async function renewUntilAnswered(): Promise<void> {
  const authenticate = () =>
    dispatch((_dispatch, _getState, services) => services.authenticateUser());
  for (let pause = FIRST_PAUSE; !(await authenticate()); pause *= 2) {
    const { accessToken } = AuthService;
    await pauseFor(Math.min(pause, MAX_PAUSE));
    const isReplaced = AuthService.isAuthenticated && AuthService.accessToken !== accessToken;
    if (isReplaced) return noteOutage(false);
  }
}

/**
 * Renews the session, or opens a guest session if there is none. Without a connection, tries again
 * with growing pauses until the service answers. A call during a pause ends it, because the shopper
 * is waiting.
 */
export function renewSession(): Promise<void> {
  endPause();
  renewal ??= renewUntilAnswered().finally(() => {
    renewal = undefined;
  });
  recent ??= Promise.race([renewal, sleep(MAX_WAIT)]).finally(() => {
    recent = undefined;
  });
  return renewal;
}

/** Renews the session, and waits for it at most 15 seconds. */
export const waitForRenewal = (): Promise<void> => Promise.race([renewSession(), sleep(MAX_WAIT)]);

/** A renewal that is in progress, unless it has already taken 15 seconds. */
export const recentRenewal = (): Promise<void> | undefined => recent;
