import type { Browser } from 'playwright-core';
import { type Sandbox, startSandbox } from '../../sandbox/server';
import { WEB_APP } from '../build';
import { median, report } from './measure';
import { painted, textOf, watchFor } from './paint';

const RUNS = 11;
const TIMES_SLOWER = 4;
const GOALS = { seen: 150, whole: 200 };
const PHONE = { viewport: { width: 412, height: 892 }, hasTouch: true, isMobile: true };
/** For photos, as the retailer's. A browser gets drawings, each of which it lays out as a page. */
const AS_A_PHONE = { accept: '*/*' };
const PRODUCT = 'Quillfoot Daybreak Running Shoes';
/** What the first window shows: title, picture, price and the first pickers. */
const SEEN = [
  `//*[@role="heading" and text()="${PRODUCT}"]`,
  '//*[@aria-label="zoomed in product image"]//img',
  '//*[text()="Select Color: "]/following::*[starts-with(text(), "$")]',
  textOf('Select Size: '),
];
const BUTTON = textOf('Add to Cart');
/** The answer finds a page at rest that waits for it. */
const ANSWER_DELAY = 1500;

/** When the product's data was there, by the browser's own clock; runs in the page. */
const answered = () =>
  performance
    .getEntriesByType('resource')
    .filter((entry) => entry instanceof PerformanceResourceTiming)
    .findLast(({ name }) => name.endsWith('/detail'))?.responseEnd ?? 0;

/** The times from the first product's answer until it is seen, and until it can be bought as well. */
async function timesToShow(browser: Browser, sandbox: Sandbox) {
  const context = await browser.newContext({ ...PHONE, extraHTTPHeaders: AS_A_PHONE });
  await context.addInitScript(watchFor, [...SEEN, BUTTON]);
  const page = await context.newPage();
  await page.goto(`${sandbox.origin}/plp/query=${PRODUCT}`);
  const card = page.getByRole('button', { name: `${PRODUCT}, ` });
  await card.waitFor();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: TIMES_SLOWER });
  sandbox.trouble({ path: '/v5/products/*/detail', delay: ANSWER_DELAY });
  await card.click();
  const seen = await page.evaluate(painted, SEEN);
  const whole = await page.evaluate(painted, [...SEEN, BUTTON]);
  const answer = await page.evaluate(answered);
  await context.close();
  return { seen: seen - answer, whole: whole - answer };
}

/** How soon a slow phone shows a product once its data is there. */
export async function benchProduct(browser: Browser): Promise<void> {
  const sandbox = await startSandbox({ appDir: WEB_APP });
  const times: Awaited<ReturnType<typeof timesToShow>>[] = [];
  while (times.length < RUNS) times.push(await timesToShow(browser, sandbox));
  await sandbox.close();
  console.log('On a processor four times slower:');
  const after = (part: 'seen' | 'whole') => median(times.map((time) => time[part]));
  report('  a product is seen after its answer in', after('seen'), GOALS.seen, 'ms');
  report('  with the button that buys it in', after('whole'), GOALS.whole, 'ms');
}
