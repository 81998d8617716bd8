import type { Browser } from 'playwright-core';
import { type Sandbox, startSandbox } from '../../sandbox/server';
import { WEB_APP } from '../build';
import { median, report } from './measure';
import { painted, textOf, watchFor } from './paint';

const RUNS = 11;
const CPU_SLOWDOWN = 4;
/** In milliseconds. */
const GOALS = { seen: 150, whole: 200 };
const PHONE = { viewport: { width: 412, height: 892 }, hasTouch: true, isMobile: true };
/** Asks the sandbox for bitmaps, as phones do. Browsers get SVGs, which take longer to render. */
const WANTS_BITMAPS = { accept: '*/*' };
const PRODUCT = 'Quillfoot Daybreak Running Shoes';
/** What is visible without scrolling: the title, picture, price and first pickers. */
const SEEN = [
  `//*[@role="heading" and text()="${PRODUCT}"]`,
  '//*[@aria-label="zoomed in product image"]//img',
  '//*[text()="Select Color: "]/following::*[starts-with(text(), "$")]',
  textOf('Select Size: '),
];
const BUTTON = textOf('Add to Cart');
/** In milliseconds. Long enough for the page to be idle when the response arrives. */
const RESPONSE_DELAY = 1500;

/** When the product's data had arrived, in milliseconds. Runs in the page. */
const answered = () =>
  performance
    .getEntriesByType('resource')
    .filter((entry) => entry instanceof PerformanceResourceTiming)
    .findLast(({ name }) => name.endsWith('/detail'))?.responseEnd ?? 0;

/** The times from the response until the product is visible, and until it can be bought as well. */
async function timesToShow(browser: Browser, sandbox: Sandbox) {
  const context = await browser.newContext({ ...PHONE, extraHTTPHeaders: WANTS_BITMAPS });
  await context.addInitScript(watchFor, [...SEEN, BUTTON]);
  const page = await context.newPage();
  await page.goto(`${sandbox.origin}/plp/query=${PRODUCT}`);
  const card = page.getByRole('button', { name: `${PRODUCT}, ` });
  await card.waitFor();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });
  sandbox.trouble({ path: '/v5/products/*/detail', delay: RESPONSE_DELAY });
  await card.click();
  const seen = await page.evaluate(painted, SEEN);
  const whole = await page.evaluate(painted, [...SEEN, BUTTON]);
  const answer = await page.evaluate(answered);
  await context.close();
  return { seen: seen - answer, whole: whole - answer };
}

/** Measures how fast a slow phone shows a product after its data has arrived. */
export async function benchProduct(browser: Browser): Promise<void> {
  const sandbox = await startSandbox({ appDir: WEB_APP });
  const times: Awaited<ReturnType<typeof timesToShow>>[] = [];
  while (times.length < RUNS) times.push(await timesToShow(browser, sandbox));
  await sandbox.close();
  console.log('After the response for a product, with 4x CPU throttling:');
  const after = (part: 'seen' | 'whole') => median(times.map((time) => time[part]));
  report('  until the product is visible', after('seen'), GOALS.seen, 'ms');
  report('  until "Add to Cart" is visible too', after('whole'), GOALS.whole, 'ms');
}
