import { copyFileSync, readFileSync, symlinkSync, writeFileSync } from 'node:fs';
import { mkdir } from 'node:fs/promises';
import { join, resolve } from 'node:path';
import { expect, test } from '@playwright/test';
import { expoQuietly } from '../scripts/expo';

/** Firebase's project file, which lists only the production app. */
const FIREBASE = {
  client: [{ client_info: { android_client_info: { package_name: 'com.quorvel.shop' } } }],
};

/** Generates the Android project, and returns the Gradle plugins of the app. */
async function gradlePlugins(environment: string): Promise<string[]> {
  const folder = test.info().outputPath('project');
  await mkdir(folder, { recursive: true });
  for (const name of ['app.config.ts', 'node_modules', 'src']) {
    symlinkSync(resolve(name), join(folder, name));
  }
  copyFileSync('package.json', join(folder, 'package.json'));
  writeFileSync(join(folder, 'google-services.json'), JSON.stringify(FIREBASE));
  const variables = { EXPO_PUBLIC_APP_ENV: environment };
  await expoQuietly(['prebuild', '--platform', 'android', '--no-install'], variables, folder);
  const build = readFileSync(join(folder, 'android/app/build.gradle'), 'utf8');
  return [...build.matchAll(/^apply plugin: ['"](com\.google\..+)['"]/gm)].map(([, id = '']) => id);
}

test('Firebase doesn’t report the addresses of requests, which can contain gift card numbers', async () => {
  expect(await gradlePlugins('production')).toEqual([
    'com.google.gms.google-services',
    'com.google.firebase.crashlytics',
  ]);
});

test('a development build works with a google-services.json of the production app', async () => {
  expect(await gradlePlugins('development')).toEqual([]);
});
