import type { Browser, Page } from 'playwright-core';
import { catalogue } from '../../sandbox/catalogue/catalogue';
import { startSandbox } from '../../sandbox/server';
import { WEB_APP } from '../build';
import { report } from './measure';
import { workMeter } from './work';

const PRODUCT = 'Quillfoot Spectrum Sneakers';
const ROUNDS = 8;
const TIMES_SLOWER = 4;
const TWO_FRAMES = 33;

/** What the choice of one of these values costs a slow phone, on average. */
async function timeToChoose(page: Page, names: string[]): Promise<number> {
  const values = await Promise.all(
    names.map((name) => page.getByRole('button', { name, exact: true }).elementHandle()),
  );
  // The page presses by itself: each call from outside would count as its own work.
  const chooseEach = (rounds: number) =>
    page.evaluate(
      async ({ values, rounds }) => {
        for (let press = 0; press < rounds * values.length; press += 1) {
          (values[press % values.length] as HTMLElement).click();
          await new Promise((resolve) => setTimeout(resolve, 50));
        }
      },
      { values, rounds },
    );
  await chooseEach(1);
  const worked = await workMeter(await page.context().newCDPSession(page));
  const before = await worked();
  await chooseEach(ROUNDS);
  return (TIMES_SLOWER * ((await worked()) - before)) / (ROUNDS * names.length);
}

/** How soon the page of a product with over 200 variants answers. */
export async function benchChoice(browser: Browser): Promise<void> {
  const sandbox = await startSandbox({ appDir: WEB_APP });
  const context = await browser.newContext({ viewport: { width: 412, height: 892 } });
  await context.addInitScript(() => localStorage.setItem('onboardingComplete', 'true'));
  const page = await context.newPage();
  await page.goto(`${sandbox.origin}/p/${catalogue(sandbox.world).named(PRODUCT).id}`);
  const size = await timeToChoose(page, ['7', '8', '9', '10']);
  const color = await timeToChoose(
    page,
    ['Teal', 'Plum', 'Ember', 'Ocean'].map((name) => `Select color ${name}`),
  );
  await context.close();
  await sandbox.close();
  console.log('Among 216 variants, on a processor four times slower:');
  report('  a size is chosen in', size, TWO_FRAMES, 'ms');
  report('  a colour is chosen in', color, TWO_FRAMES, 'ms');
}
