import { expo } from './expo';

/** The browser app, served by the sandbox. */
export const WEB_APP = 'dist/web';

export const buildWeb = () => expo(['export', '--platform', 'web', '--output-dir', WEB_APP]);

/** The phone's app as plain JavaScript, which a test can start without a phone. */
export const PHONE_APP = 'dist/phone';

/** The phone's bundle and native project: proof that the Android side builds. */
async function buildAndroid() {
  const bundle = ['export', '--platform', 'android', '--output-dir'];
  await expo([...bundle, 'dist/android']);
  await expo([...bundle, PHONE_APP, '--no-bytecode']);
  await expo(['prebuild', '--platform', 'android', '--no-install', '--clean']);
}

const builds: Record<string, () => Promise<void>> = { web: buildWeb, android: buildAndroid };

if (process.argv[1]?.endsWith('build.ts')) {
  for (const platform of process.argv.slice(2)) {
    const build = builds[platform];
    if (!build) throw new Error(`Nothing builds for "${platform}"`);
    await build();
  }
}
