import type { Browser, Page } from 'playwright-core';
import { startSandbox } from '../../sandbox/server';
import { WEB_APP } from '../build';
import { median, report } from './measure';

const RUNS = 3;
const MANY_PAGES = 40;
const LIST = { width: 412, height: 892 };

/** Scrolls a fresh list of everything until so many of its pages are loaded. */
async function openList(page: Page, origin: string, pages: number): Promise<void> {
  let loaded = 0;
  const count = (response: { url: () => string }) => {
    if (response.url().includes('/algolia/')) loaded += 1;
  };
  page.on('response', count);
  await page.goto(`${origin}/plp/category=All`);
  await page.getByText('Sort By').waitFor();
  await page.mouse.move(LIST.width / 2, LIST.height / 2);
  while (loaded < pages) {
    await page.mouse.wheel(0, 100_000);
    await page.waitForTimeout(20);
  }
  page.off('response', count);
  await page.waitForLoadState('networkidle');
}

/** From the tap on a filter until its products are drawn. */
async function timeToFilter(page: Page): Promise<number> {
  const filter = page.getByText('Tents', { exact: true });
  await filter.waitFor();
  const start = performance.now();
  await filter.click();
  await page
    .getByRole('button', { name: / Tent$/ })
    .first()
    .waitFor();
  return performance.now() - start;
}

/** Filtering a list must not take longer the further the shopper has scrolled. */
export async function benchFilters(browser: Browser): Promise<void> {
  const sandbox = await startSandbox({ appDir: WEB_APP, editions: 6 });
  const context = await browser.newContext({ viewport: LIST });
  await context.addInitScript(() => localStorage.setItem('onboardingComplete', 'true'));
  const page = await context.newPage();
  const times = { one: [] as number[], many: [] as number[] };
  for (let run = 0; run < RUNS; run += 1) {
    await openList(page, sandbox.origin, 1);
    times.one.push(await timeToFilter(page));
    await openList(page, sandbox.origin, MANY_PAGES);
    times.many.push(await timeToFilter(page));
  }
  await context.close();
  await sandbox.close();
  const [one, many] = [median(times.one), median(times.many)];
  console.log(
    `A filter is applied and drawn in ${one.toFixed(0)} ms, after ${MANY_PAGES} pages in ${many.toFixed(0)} ms:`,
  );
  report(`  a list of ${MANY_PAGES} pages against one of a single page`, many / one, 1.5);
}
