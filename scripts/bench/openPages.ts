import type { Browser, Locator, Page } from 'playwright-core';
import { catalogue } from '../../sandbox/catalogue/catalogue';
import { startSandbox } from '../../sandbox/server';
import { WEB_APP } from '../build';
import { median, report } from './measure';
import { workMeter } from './work';

const BRAND = 'Oakhollow';
const PAGES = 40;
const ROUNDS = 8;
const CPU_SLOWDOWN = 4;
/** In milliseconds. */
const GOAL = 250;

const shown = (found: Locator) => found.locator('visible=true').first();

/** Goes from a product to its brand's list, and on to another product there. */
async function openTwoMore(page: Page, product: string): Promise<void> {
  await shown(page.getByText(BRAND, { exact: true })).click();
  await shown(page.getByRole('button', { name: product })).click();
  await shown(page.getByRole('heading', { name: product })).waitFor();
}

/** The time in milliseconds that a slow phone needs to return to a tab. */
async function timeToReturn(page: Page, worked: () => Promise<number>): Promise<number> {
  // Clicks from inside the page, because searching it for the tab would add to the measured time.
  const [other, own] = await Promise.all(
    ['Saved', 'Discover'].map((name) => page.getByRole('tab', { name }).elementHandle()),
  );
  const press = (tab: typeof own) => tab?.evaluate((element) => (element as HTMLElement).click());
  const times: number[] = [];
  while (times.length < ROUNDS) {
    await press(other);
    const before = await worked();
    await press(own);
    times.push(CPU_SLOWDOWN * ((await worked()) - before));
  }
  return median(times);
}

/** Measures whether the app becomes slower as the shopper opens one page after the other. */
export async function benchOpenPages(browser: Browser): Promise<void> {
  const sandbox = await startSandbox({ appDir: WEB_APP });
  const context = await browser.newContext({ viewport: { width: 412, height: 892 } });
  await context.addInitScript(() => localStorage.setItem('onboardingComplete', 'true'));
  const page = await context.newPage();
  const products = catalogue(sandbox.world).products.filter(({ brand }) => brand === BRAND);
  await page.goto(`${sandbox.origin}/p/${products[0]?.id}`);
  const worked = await workMeter(await context.newCDPSession(page));
  console.log('Returning to a tab, with 4x CPU throttling:');
  report('  with one page open', await timeToReturn(page, worked), GOAL, 'ms');
  for (let open = 1; open < PAGES; open += 2) {
    await openTwoMore(page, products[(open + 1) % products.length]?.title ?? '');
  }
  report(`  with ${PAGES} pages open`, await timeToReturn(page, worked), GOAL, 'ms');
  await context.close();
  await sandbox.close();
}
