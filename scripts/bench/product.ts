import type { Browser } from 'playwright-core';
import { type Sandbox, startSandbox } from '../../sandbox/server';
import { WEB_APP } from '../build';
import { median, report } from './measure';
import { painted, watchFor } from './paint';

const RUNS = 11;
const TIMES_SLOWER = 4;
const PHONE = { viewport: { width: 412, height: 892 }, hasTouch: true, isMobile: true };
const PRODUCT = 'Quillfoot Daybreak Running Shoes';
/** The answer finds a page at rest that waits for it. */
const ANSWER_DELAY = 1500;

/** When the product's data was there, by the browser's own clock; runs in the page. */
const answered = () =>
  performance
    .getEntriesByType('resource')
    .filter((entry) => entry instanceof PerformanceResourceTiming)
    .findLast(({ name }) => name.endsWith('/detail'))?.responseEnd ?? 0;

/** The time from a product's answer until its choices are on the screen, for the first product. */
async function timeToShow(browser: Browser, sandbox: Sandbox): Promise<number> {
  const context = await browser.newContext(PHONE);
  await context.addInitScript(watchFor, 'Size Chart');
  const page = await context.newPage();
  await page.goto(`${sandbox.origin}/plp/query=${PRODUCT}`);
  const card = page.getByRole('button', { name: PRODUCT, exact: true });
  await card.waitFor();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: TIMES_SLOWER });
  sandbox.trouble({ path: '/v5/products/*/detail', delay: ANSWER_DELAY });
  await card.click();
  const shown = await page.evaluate(painted);
  const answer = await page.evaluate(answered);
  await context.close();
  return shown - answer;
}

/** How soon a slow phone shows a product once its data is there. */
export async function benchProduct(browser: Browser): Promise<void> {
  const sandbox = await startSandbox({ appDir: WEB_APP });
  const times: number[] = [];
  while (times.length < RUNS) times.push(await timeToShow(browser, sandbox));
  await sandbox.close();
  console.log('On a processor four times slower:');
  report('  a product is shown after its answer in', median(times), 150, 'ms');
}
