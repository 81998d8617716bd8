import browserConsole from 'node:console';
import { setTimeout as sleep } from 'node:timers/promises';
import { afterAll, afterEach, beforeAll, expect, vi } from 'vitest';
import { PhoneDate } from './phoneDate';

globalThis.Date = PhoneDate;

// happy-dom logs every failed request here, outside the tests' own output.
browserConsole.error = () => {};

// Each test process uses its own port for the sandbox, so that test files can run in parallel.
process.env.EXPO_PUBLIC_SANDBOX_URL = `http://localhost:${10_000 + (process.pid % 20_000)}`;

/** In milliseconds. The timeout is long, so that no test fails because the machine is busy. */
const WAIT_TIMEOUT = 60_000;

const { waitFor } = vi;
vi.waitFor = (expectation, options) =>
  waitFor(expectation, { timeout: WAIT_TIMEOUT, ...Object(options) });

const drawsScreens = expect.getState().testPath?.endsWith('.tsx');

beforeAll(async () => {
  if (!drawsScreens) return;
  (await import('@testing-library/react')).configure({ asyncUtilTimeout: WAIT_TIMEOUT });
});

afterEach(async () => {
  // If a test has rendered something, the library is already loaded.
  if (document.body.hasChildNodes()) (await import('@testing-library/react')).cleanup();
});

let hasScrolled = false;
window.addEventListener('scroll', () => (hasScrolled = true), true);

// Lists report the end of scrolling 100 ms later. They need the window for that.
afterAll(async () => {
  if (hasScrolled) await sleep(100);
});

// Requests that are still in flight at the end of a file are aborted. Don't log their errors.
afterAll(() => {
  for (const level of ['debug', 'info', 'log', 'warn', 'error'] as const) console[level] = () => {};
});
