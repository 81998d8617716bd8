import { copyFileSync, readFileSync, symlinkSync, writeFileSync } from 'node:fs';
import { mkdir } from 'node:fs/promises';
import { join, resolve } from 'node:path';
import { expect, test } from '@playwright/test';
import { expoQuietly } from '../scripts/expo';

/** Firebase's project file, which lists only the production app. */
const FIREBASE = {
  client: [{ client_info: { android_client_info: { package_name: 'com.quorvel.shop' } } }],
};

/** Generates the Android project, and returns a function that reads the files of its app. */
async function generateApp(environment: string): Promise<(file: string) => string> {
  const folder = test.info().outputPath('project');
  await mkdir(folder, { recursive: true });
  for (const name of ['app.config.ts', 'node_modules', 'src']) {
    symlinkSync(resolve(name), join(folder, name));
  }
  copyFileSync('package.json', join(folder, 'package.json'));
  writeFileSync(join(folder, 'google-services.json'), JSON.stringify(FIREBASE));
  const variables = { EXPO_PUBLIC_APP_ENV: environment };
  await expoQuietly(['prebuild', '--platform', 'android', '--no-install'], variables, folder);
  return (file) => readFileSync(join(folder, 'android/app', file), 'utf8');
}

async function googlePlugins(environment: string): Promise<string[]> {
  const build = (await generateApp(environment))('build.gradle');
  return [...build.matchAll(/^apply plugin: ['"](com\.google\..+)['"]/gm)].map(([, id = '']) => id);
}

test('Firebase doesn’t report the addresses of requests, which can contain gift card numbers', async () => {
  expect(await googlePlugins('production')).toEqual([
    'com.google.gms.google-services',
    'com.google.firebase.crashlytics',
  ]);
});

test('a development build works with a google-services.json of the production app', async () => {
  expect(await googlePlugins('development')).toEqual([]);
});

test('a new phone that is set up from an old one doesn’t get the app’s data', async () => {
  const read = await generateApp('production');
  const [, rules] = /dataExtractionRules="@(\S+)"/.exec(read('src/main/AndroidManifest.xml')) ?? [];
  expect(read(`src/main/res/${rules}.xml`)).toContain('<device-transfer>');
});
