import packaged from '@sparticuz/chromium';
import type { LaunchOptions } from 'playwright-core';

/**
 * Which Chromium runs the tests and measurements. The packaged one only runs on Linux. An installed
 * browser is never preferred to it: tests would pass here and fail on a new machine.
 */
export async function chromiumToLaunch(): Promise<LaunchOptions> {
  if (process.env.CHROMIUM_PATH) return { executablePath: process.env.CHROMIUM_PATH };
  if (process.platform === 'linux') return { executablePath: await packaged.executablePath() };
  return { channel: process.platform === 'win32' ? 'msedge' : 'chrome' };
}
