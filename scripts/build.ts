import { createReadStream, createWriteStream } from 'node:fs';
import { readdir, readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { pipeline } from 'node:stream/promises';
import { createGzip } from 'node:zlib';
import { expoQuietly } from './expo';

/** The app for browsers. The sandbox serves it. */
export const WEB_APP = 'dist/web';

/**
 * Tells the browser to compile the code of later screens in the background as it loads. Otherwise
 * each function is compiled when a page first calls it, which makes that page open more slowly.
 */
async function compileAhead(folder: string, files: string[]) {
  const later = files.filter((file) => /\bscreens-\w+\.js$/.test(file));
  for (const file of later.map((name) => join(folder, name))) {
    await writeFile(file, `//# allFunctionsCalledOnLoad\n${await readFile(file, 'utf8')}`);
  }
}

/** Builds a project for browsers, and compresses each large file into a `.gz` file next to it. */
export async function exportWeb(folder: string, project = '.'): Promise<void> {
  await expoQuietly([
    'export',
    '--platform',
    'web',
    '--output-dir',
    join(process.cwd(), folder),
    project,
  ]);
  const files = await readdir(folder, { recursive: true });
  await compileAhead(folder, files);
  await Promise.all(
    files
      .filter((file) => /\.(js|ttf|wasm)$/.test(file))
      .map((file) => join(folder, file))
      .map((file) =>
        pipeline(createReadStream(file), createGzip(), createWriteStream(`${file}.gz`)),
      ),
  );
}

export const buildWeb = () => exportWeb(WEB_APP);

/** The Android app's production bundle. */
export const SHOPPERS_APP = 'dist/android';

/** The Android app's development bundle, as plain JavaScript that tests can run in Node. */
export const PHONE_APP = 'dist/phone';

/** For a production build that only shows whether building works. See `app.config.ts`. */
export const PRODUCTION_CHECK = {
  EXPO_PUBLIC_APP_ENV: 'production',
  ALLOW_MISSING_SETTINGS: '1',
};

/** Builds both bundles. `e2e/native-project.spec.ts` checks the native project. */
async function buildAndroid() {
  const bundle = ['export', '--platform', 'android', '--output-dir'];
  await expoQuietly([...bundle, SHOPPERS_APP], PRODUCTION_CHECK);
  await expoQuietly([...bundle, PHONE_APP, '--no-bytecode']);
}

const builds: Record<string, () => Promise<void>> = { web: buildWeb, android: buildAndroid };

if (process.argv[1]?.endsWith('build.ts')) {
  for (const platform of process.argv.slice(2)) {
    const build = builds[platform];
    if (!build) throw new Error(`Unknown platform "${platform}": use "web" or "android"`);
    console.log(`Building for ${platform} …`);
    await build();
  }
}
