/*
 * Runs the chat script against a simulated page and compares the messages that it posts. `open`
 * schedules the HTML on fake timers, starts the script and returns the live list of messages, so
 * those caused by later clicks or events still end up in it.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { gladlyLiveChatScript } from './gladlyLiveChatScript';

const CLOSE = '<div aria-label="close" role="button">×</div>';

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

/**
 * Returns the messages that the page sends to the app. `page` maps times in milliseconds to the
 * page's HTML from then on.
 */
function open(page: Record<number, string>): string[] {
  const told: string[] = [];
  for (const [at, html] of Object.entries(page)) {
    setTimeout(() => {
      document.body.innerHTML = html;
    }, Number(at));
  }
  const postMessage = (message: string) => told.push(message);
  // The script uses `ReactNativeWebView` as a free name, so it is passed in here as a parameter.
  new Function('ReactNativeWebView', gladlyLiveChatScript)({ postMessage });
  vi.advanceTimersByTime(10_000);
  return told;
}

const NO_CLOSE = '{"type":"no-close-button"}';
const blank = (isBlank: boolean) => `{"type":"blank-check","isBlank":${isBlank}}`;

// The script looks for the button at 1000, 1500, 2000 and 2500 ms, so 2200 is in time and 2600 too
// late. It checks for text from 5000 to 7500 ms.
test.each([
  ['with text and a close button', { 0: `Hello ${CLOSE}` }, [blank(false)]],
  ['whose close button appears late', { 0: 'Hello', 2200: `Hello ${CLOSE}` }, [blank(false)]],
  ['without a close button', { 0: 'Hello', 2600: `Hello ${CLOSE}` }, [NO_CLOSE, blank(false)]],
  ['whose text appears late', { 0: '', 6200: 'Hello' }, [NO_CLOSE, blank(false)]],
  ['that stays empty', { 0: ' ', 7600: 'Hello' }, [NO_CLOSE, blank(true)]],
])('reports the state of a page %s', (_, page, messages) => {
  expect(open(page)).toEqual(messages);
});

test('reports that the chat was closed by its button or by itself', () => {
  const told = open({ 0: `Hello ${CLOSE}` });
  document.querySelector<HTMLElement>('[aria-label="close"]')?.click();
  document.dispatchEvent(new Event('sidekick:closed'));
  expect(told).toEqual([blank(false), 'sidekick_closed', 'sidekick_closed']);
});
