import { AuthService } from '@/api/session/AuthService';
import { authenticateUser, noteOutage } from './authenticateUser';

// In milliseconds
const FIRST_PAUSE = 1_000;
const MAX_PAUSE = 30_000;

let renewal: Promise<void> | undefined;
let endPause = () => {};

const pauseFor = (milliseconds: number) =>
  new Promise<void>((resolve) => {
    endPause = resolve;
    setTimeout(resolve, milliseconds);
  });

async function tryUntilAnswered(): Promise<void> {
  for (let pause = FIRST_PAUSE; !(await authenticateUser()); pause *= 2) {
    const { accessToken } = AuthService;
    await pauseFor(Math.min(pause, MAX_PAUSE));
    const isReplaced = AuthService.isAuthenticated && AuthService.accessToken !== accessToken;
    if (isReplaced) return noteOutage(false);
  }
}

/**
 * Renews the session, or opens a guest session if there is none. Tries until the service answers,
 * with growing pauses. A call during a pause ends it, because the shopper is waiting.
 */
export function renewUntilAnswered(): Promise<void> {
  endPause();
  renewal ??= tryUntilAnswered().finally(() => {
    renewal = undefined;
  });
  return renewal;
}
