import { setTimeout as sleep } from 'node:timers/promises';
import type { Browser } from 'playwright-core';
import { catalogue } from '../../sandbox/catalogue/catalogue';
import { startSandbox } from '../../sandbox/server';
import { WEB_APP } from '../build';
import { report } from './measure';
import { workMeter } from './work';

const PRODUCT = 'Quillfoot Spectrum Sneakers';
const SIZES = ['7', '8', '9', '10'];
const ROUNDS = 8;
const TIMES_SLOWER = 4;
const TWO_FRAMES = 33;

/** What a choice costs a slow phone on the page of a product with over 200 variants. */
export async function benchChoice(browser: Browser): Promise<void> {
  const sandbox = await startSandbox({ appDir: WEB_APP });
  const context = await browser.newContext({ viewport: { width: 412, height: 892 } });
  await context.addInitScript(() => localStorage.setItem('onboardingComplete', 'true'));
  const page = await context.newPage();
  await page.goto(`${sandbox.origin}/p/${catalogue(sandbox.world).named(PRODUCT).id}`);
  const sizes = await Promise.all(
    SIZES.map((name) => page.getByRole('button', { name, exact: true }).elementHandle()),
  );
  async function chooseEach() {
    for (const size of sizes) {
      await size?.evaluate((button) => (button as HTMLElement).click());
      await sleep(50);
    }
  }
  await chooseEach();

  const worked = await workMeter(await context.newCDPSession(page));
  const before = await worked();
  for (let round = 0; round < ROUNDS; round += 1) await chooseEach();
  const time = ((await worked()) - before) / (ROUNDS * SIZES.length);
  await context.close();
  await sandbox.close();
  report('A choice on a processor four times slower', time * TIMES_SLOWER, TWO_FRAMES, 'ms');
}
