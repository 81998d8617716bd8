import type { Browser, Page } from 'playwright-core';
import { catalogue } from '../../sandbox/catalogue/catalogue';
import { startSandbox } from '../../sandbox/server';
import { WEB_APP } from '../build';
import { report } from './measure';
import { workMeter } from './work';

const PRODUCT = 'Quillfoot Spectrum Sneakers';
const ROUNDS = 8;
const CPU_SLOWDOWN = 4;
/** Two frames, in milliseconds. */
const GOAL = 33;

/** The average time in milliseconds that a slow phone needs to select one of these values. */
async function timeToChoose(page: Page, names: string[]): Promise<number> {
  const values = await Promise.all(
    names.map((name) => page.getByRole('button', { name, exact: true }).elementHandle()),
  );
  // Clicks from inside the page, because calls from outside would add to the measured time.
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
  return (CPU_SLOWDOWN * ((await worked()) - before)) / (ROUNDS * names.length);
}

/** Measures how fast a product page with more than 200 variants reacts to a selection. */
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
  console.log('A product with 216 variants, with 4x CPU throttling:');
  report('  selecting a size', size, GOAL, 'ms');
  report('  selecting a color', color, GOAL, 'ms');
}
