import packaged from '@sparticuz/chromium';
import type { LaunchOptions } from 'playwright-core';

/**
 * Finds the Chromium for tests and benchmarks. On Linux this is the packaged one, even if another
 * is installed, so that tests get the same results on every machine. It only runs on Linux.
 */
export async function chromiumToLaunch(): Promise<LaunchOptions> {
  if (process.env.CHROMIUM_PATH) return { executablePath: process.env.CHROMIUM_PATH };
  if (process.platform === 'linux') return { executablePath: await packaged.executablePath() };
  return { channel: process.platform === 'win32' ? 'msedge' : 'chrome' };
}
