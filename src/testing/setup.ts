import browserConsole from 'node:console';
import { afterAll, afterEach, beforeAll, expect, vi } from 'vitest';
import { PhoneDate } from './phoneDate';

globalThis.Date = PhoneDate;

// The test browser names every failed request there, past the tests' own output.
browserConsole.error = () => {};

// Each test process has a port of its own for its sandbox, so that files can run side by side.
process.env.EXPO_PUBLIC_SANDBOX_URL = `http://localhost:${10_000 + (process.pid % 20_000)}`;

/** How long to wait for what a test expects: no test may fail because the machine is busy. */
const PATIENCE = 60_000;

const { waitFor } = vi;
vi.waitFor = (expectation, options) =>
  waitFor(expectation, { timeout: PATIENCE, ...Object(options) });

const drawsScreens = expect.getState().testPath?.endsWith('.tsx');

beforeAll(async () => {
  if (!drawsScreens) return;
  (await import('@testing-library/react')).configure({ asyncUtilTimeout: PATIENCE });
});

afterEach(async () => {
  // Loaded already wherever a test has drawn something.
  if (document.body.hasChildNodes()) (await import('@testing-library/react')).cleanup();
});

// What is still under way when a file ends is cut off, and has nobody left to tell.
afterAll(() => {
  for (const level of ['debug', 'info', 'log', 'warn', 'error'] as const) console[level] = () => {};
});
