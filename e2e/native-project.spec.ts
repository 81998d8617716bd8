/*
 * Generates Android projects with Expo's real `prebuild` and checks the resulting files as text,
 * without building an app. A production and a development project are generated once, before the
 * tests, which read them through `readShop` and `readDevelopment`. The test of missing settings
 * runs one more `prebuild`, which has to fail.
 */
import { copyFileSync, readFileSync, symlinkSync, writeFileSync } from 'node:fs';
import { mkdir } from 'node:fs/promises';
import { join, resolve } from 'node:path';
import { expect, test } from '@playwright/test';
import { PRODUCTION_CHECK } from '../scripts/build';
import { expoQuietly } from '../scripts/expo';

/** Firebase's project file, which lists only the production app. */
const FIREBASE = {
  client: [{ client_info: { android_client_info: { package_name: 'com.quorvel.shop' } } }],
};

/** Runs Expo's `prebuild` in a new folder, which contains no settings, and returns the folder. */
async function prebuild(variables: Record<string, string>, firebase?: object): Promise<string> {
  // `test.info()` works only while a test or hook runs, so this can't be called at the top level
  // of the file. The folder is named after the environment, so projects of different environments
  // don't overwrite each other.
  const folder = test.info().outputPath(variables.EXPO_PUBLIC_APP_ENV ?? 'project');
  await mkdir(folder, { recursive: true });
  for (const name of ['.env.example', 'app.config.ts', 'native', 'node_modules', 'src']) {
    symlinkSync(resolve(name), join(folder, name));
  }
  // Expo can rewrite `package.json` during `prebuild`. Through a link, that would change the
  // repository's own file.
  copyFileSync('package.json', join(folder, 'package.json'));
  if (firebase) writeFileSync(join(folder, 'google-services.json'), JSON.stringify(firebase));
  await expoQuietly(['prebuild', '--platform', 'android', '--no-install'], variables, folder);
  return folder;
}

/** Generates the Android project, and returns a function that reads the files of its app. */
async function generateApp(variables: Record<string, string>): Promise<(file: string) => string> {
  const folder = await prebuild(variables, FIREBASE);
  return (file) => readFileSync(join(folder, 'android/app', file), 'utf8');
}

// All tests run in the same process, and read the same two projects.
test.describe.configure({ mode: 'default' });
let readShop: (file: string) => string;
let readDevelopment: typeof readShop;
test.beforeAll(async () => {
  readShop = await generateApp(PRODUCTION_CHECK);
  readDevelopment = await generateApp({ EXPO_PUBLIC_APP_ENV: 'development' });
});

const googlePlugins = (read: typeof readShop): string[] =>
  [...read('build.gradle').matchAll(/^apply plugin: ['"](com\.google\..+)['"]/gm)].map(
    ([, id = '']) => id,
  );

test('Firebase doesn’t report the addresses of requests, which can contain gift card numbers', () => {
  // Compares the whole list, so one more Google plugin in the build fails the test.
  expect(googlePlugins(readShop)).toEqual([
    'com.google.gms.google-services',
    'com.google.firebase.crashlytics',
  ]);
});

test('a development build works with a google-services.json of the production app', () => {
  // The google-services plugin stops a build whose package isn't in its file, and `FIREBASE` lists
  // only `com.quorvel.shop`.
  expect(googlePlugins(readDevelopment)).toEqual([]);
});

test('a new phone that is set up from an old one doesn’t get the app’s data', () => {
  const [, rules] =
    /dataExtractionRules="@(\S+)"/.exec(readShop('src/main/AndroidManifest.xml')) ?? [];
  expect(readShop(`src/main/res/${rules}.xml`)).toContain('<device-transfer>');
});

test('a release fails if settings are missing, and names them', async () => {
  const given = { EXPO_PUBLIC_APP_ENV: 'production', EXPO_PUBLIC_API_HOST: 'api.test' };
  // The settings before this one are optional or given.
  await expect(prebuild(given)).rejects.toThrow(
    /needs EXPO_PUBLIC_REQUEST_SIGNING_KEY, .*GOOGLE_MAPS_KEY, .*google-services\.json/,
  );
});

test('the Android project contains the classes that the app starts', () => {
  const application = readShop('src/main/java/com/quorvel/shop/MainApplication.kt');
  const names = [...application.matchAll(/com\.quorvel\.app\.(\w+)\(\)/g)].map(([, name]) => name);
  // Without this, a pattern that matches nothing would leave the loop no names to check, and the
  // test would pass.
  expect(names).toContain('HttpClientSetup');
  for (const name of names) {
    expect(readShop(`src/main/java/com/quorvel/app/${name}.java`)).toMatch(
      /^package com.quorvel.app;/,
    );
  }
});

test('a push message doesn’t start the app, which would open its link without a tap', () => {
  const library = 'node_modules/@react-native-firebase/messaging/android';
  // A manifest can name a receiver relative to its library's namespace: `a.b` and `.C` make
  // `a.b.C`. Both parts are read from the installed library, so the expected line follows its
  // changes.
  const [, namespace] =
    /namespace = '(\S+)'/.exec(readFileSync(`${library}/build.gradle`, 'utf8')) ?? [];
  const [, receiver] =
    /<receiver\s+android:name="(\S+)"/.exec(
      readFileSync(`${library}/src/main/AndroidManifest.xml`, 'utf8'),
    ) ?? [];
  expect(readShop('src/main/AndroidManifest.xml')).toContain(
    `<receiver android:name="${namespace}${receiver}" tools:node="remove"/>`,
  );
});
