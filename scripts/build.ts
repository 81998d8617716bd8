import { createReadStream, createWriteStream } from 'node:fs';
import { readdir, readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { pipeline } from 'node:stream/promises';
import { createGzip } from 'node:zlib';
import { expoQuietly } from './expo';

/** The browser app, served by the sandbox. */
export const WEB_APP = 'dist/web';

/**
 * Has the browser compile the later screens' code off the main thread as it comes, while the first
 * screen is read, in place of each function when a page first calls it.
 */
async function compileAhead(folder: string, files: string[]) {
  const later = files.filter((file) => /\bscreens-\w+\.js$/.test(file));
  for (const file of later.map((name) => join(folder, name))) {
    await writeFile(file, `//# allFunctionsCalledOnLoad\n${await readFile(file, 'utf8')}`);
  }
}

/** Builds a project for browsers, with a short form of each large file beside it. */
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

/** The phone's app as shoppers get it. */
export const SHOPPERS_APP = 'dist/android';

/** The phone's app in development, as plain JavaScript that a test can start without a phone. */
export const PHONE_APP = 'dist/phone';

/** The phone's bundle and native project: proof that the Android side builds. */
async function buildAndroid() {
  const bundle = ['export', '--platform', 'android', '--output-dir'];
  await expoQuietly([...bundle, SHOPPERS_APP], { EXPO_PUBLIC_APP_ENV: 'production' });
  await expoQuietly([...bundle, PHONE_APP, '--no-bytecode']);
  await expoQuietly(['prebuild', '--platform', 'android', '--no-install', '--clean']);
}

const builds: Record<string, () => Promise<void>> = { web: buildWeb, android: buildAndroid };

if (process.argv[1]?.endsWith('build.ts')) {
  for (const platform of process.argv.slice(2)) {
    const build = builds[platform];
    if (!build) throw new Error(`Nothing builds for "${platform}"`);
    console.log(`Building for ${platform} …`);
    await build();
  }
}
