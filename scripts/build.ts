import { expo } from './expo';

/** The browser app, served by the sandbox. */
export const WEB_APP = 'dist/web';

export const buildWeb = () => expo(['export', '--platform', 'web', '--output-dir', WEB_APP]);

/** The phone's bundle and native project: proof that the Android side builds. */
async function buildAndroid() {
  await expo(['export', '--platform', 'android', '--output-dir', 'dist/android']);
  await expo(['prebuild', '--platform', 'android', '--no-install', '--clean']);
}

const builds: Record<string, () => Promise<void>> = { web: buildWeb, android: buildAndroid };

if (process.argv[1]?.endsWith('build.ts')) {
  for (const platform of process.argv.slice(2)) await builds[platform]?.();
}
