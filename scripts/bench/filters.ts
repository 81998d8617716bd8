import { setTimeout as sleep } from 'node:timers/promises';
import type { Browser } from 'playwright-core';
import { startSandbox } from '../../sandbox/server';
import { WEB_APP } from '../build';
import { median, report } from './measure';
import { workMeter } from './work';

const RUNS = 3;
const PHONE = { viewport: { width: 412, height: 892 } };
const ANSWER = '/queries';

/** The CPU time in milliseconds to apply a filter while the list has this many pages. */
async function timeToFilter(browser: Browser, origin: string, pages: number): Promise<number> {
  const context = await browser.newContext(PHONE);
  await context.addInitScript(() => localStorage.setItem('onboardingComplete', 'true'));
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  const worked = await workMeter(devtools);

  let loaded = 0;
  page.on('response', (response) => {
    if (response.url().includes(ANSWER)) loaded += 1;
  });
  await page.goto(`${origin}/plp/category=all`);
  const filter = page.getByRole('button', { name: 'Tents', exact: true });
  await filter.waitFor();
  await page.mouse.move(200, 600);
  while (loaded < pages) {
    await page.mouse.wheel(0, 10_000);
    await sleep(50);
  }
  // The sandbox's pictures are SVGs, which slow the page down until they are garbage collected.
  await devtools.send('HeapProfiler.collectGarbage');

  const before = await worked();
  await Promise.all([page.waitForResponse((one) => one.url().includes(ANSWER)), filter.click()]);
  const time = (await worked()) - before;
  await context.close();
  return time;
}

/** Checks that filtering doesn't get slower the further the shopper has scrolled. */
export async function benchFilters(browser: Browser): Promise<void> {
  const sandbox = await startSandbox({ appDir: WEB_APP, editions: 6 });
  const timeWith = async (pages: number) => {
    const times: number[] = [];
    while (times.length < RUNS) times.push(await timeToFilter(browser, sandbox.origin, pages));
    return median(times);
  };
  const [one, five, twenty] = [await timeWith(1), await timeWith(5), await timeWith(20)];
  await sandbox.close();
  const times = [one, five, twenty].map((time) => time.toFixed(0)).join(', ');
  console.log(`Applying a filter to a list with 1, 5 and 20 pages takes ${times} ms:`);
  report('  20 pages compared to 1', twenty / one, 1.25);
}
