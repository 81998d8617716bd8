import { fileURLToPath } from 'node:url';
import type { Page } from '@playwright/test';
import { build } from 'vite';

let bundle: Promise<string> | undefined;

/** Bundles `compare.ts` to run inside the page, because only a browser can measure texts. */
async function bundleComparison(): Promise<string> {
  const entry = fileURLToPath(new URL('compare.ts', import.meta.url));
  const result = await build({
    configFile: false,
    logLevel: 'error',
    build: { write: false, target: 'esnext', lib: { entry, formats: ['es'] } },
  });
  const [{ output }] = [result].flat() as { output: { code: string }[] }[];
  return output[0].code;
}

/** Lists the elements whose place or size differs between the browser and a phone. */
export async function phoneDifferences(page: Page): Promise<string[]> {
  bundle ??= bundleComparison();
  if (!(await page.evaluate(() => 'phoneDifferences' in window))) {
    await page.addScriptTag({ type: 'module', content: await bundle });
    await page.waitForFunction(() => 'phoneDifferences' in window);
  }
  return page.evaluate(() => window.phoneDifferences());
}
