import type { Browser } from 'playwright-core';
import { startSandbox } from '../../sandbox/server';
import { WEB_APP } from '../build';
import { EMPTY_APP } from './emptyApp';
import { median, report } from './measure';
import { painted, textOf, watchFor } from './paint';

const RUNS = 15;
const PHONE = { viewport: { width: 412, height: 892 }, hasTouch: true, isMobile: true };

/**
 * The time in milliseconds from opening an address until the text is painted, in a browser with an
 * empty cache.
 */
async function timeUntil(browser: Browser, address: string, text: string): Promise<number> {
  const context = await browser.newContext(PHONE);
  await context.addInitScript(watchFor, [textOf(text)]);
  const page = await context.newPage();
  await page.goto(address, { waitUntil: 'commit' });
  const time = await page.evaluate(painted, [textOf(text)]);
  await context.close();
  return time;
}

/** Compares the time until the tabs are visible with the start of an empty app. */
export async function benchStart(browser: Browser): Promise<void> {
  const ours = await startSandbox({ appDir: WEB_APP });
  const empty = await startSandbox({ appDir: EMPTY_APP });
  const times = { ours: [] as number[], empty: [] as number[] };
  for (let run = 0; run <= RUNS; run += 1) {
    times.ours.push(await timeUntil(browser, ours.origin, 'Discover'));
    times.empty.push(await timeUntil(browser, empty.origin, 'Empty'));
  }
  await Promise.all([ours.close(), empty.close()]);
  // The first run of each app only warms up the server.
  const [app, base] = [median(times.ours.slice(1)), median(times.empty.slice(1))];
  console.log(`The app starts in ${app.toFixed(0)} ms, and an empty app in ${base.toFixed(0)} ms:`);
  report('  the app compared to the empty one', app / base, 1.2);
}
