/*
 * Generates a small Expo project in `FOLDER` and exports it for the web to `EMPTY_APP`. Its entry
 * file imports the dependencies of our own package.json, so comparing the two apps leaves out what
 * loading the packages costs.
 */
import { mkdir, readFile, writeFile } from 'node:fs/promises';
import { exportWeb } from '../build';

const FOLDER = 'dist/empty';
export const EMPTY_APP = `${FOLDER}/web`;

/** Packages that only run on phones, only build the app, or are imported file by file. */
const NOT_IN_A_BROWSER =
  /firebase|klaviyo|adyen|react-native-maps|expo-(build-properties|intent-launcher|system-ui|apple-authentication)|google-fonts|lucide|worklets|screens|metro-runtime|^react-native-web$/;

/** Builds an app that loads the same packages as ours, but shows only one word. */
export async function buildEmptyApp(): Promise<void> {
  const { dependencies } = JSON.parse(await readFile('package.json', 'utf8'));
  const packages = Object.keys(dependencies).filter((name) => !NOT_IN_A_BROWSER.test(name));
  // Package names such as "react-native" aren't valid identifiers, so the imports are numbered:
  // `p0`, `p1` and so on.
  const imports = packages.map((name, i) => `import * as p${i} from '${name}';`);
  // The entry file stores this list on `globalThis`, so the imports count as used and stay in the
  // bundle.
  const used = packages.map((_, i) => `p${i}`).join(', ');
  // `watchFolders` adds the folder two levels above dist/empty, the repository's root, so that
  // Metro can bundle files from outside the small project.
  const files = {
    'package.json': JSON.stringify({ name: 'empty', version: '1.0.0', main: 'index.tsx' }),
    'app.json': JSON.stringify({
      expo: { name: 'Empty', slug: 'empty', web: { output: 'single' } },
    }),
    'metro.config.cjs': `const { getDefaultConfig } = require('expo/metro-config');
const config = getDefaultConfig(__dirname);
config.watchFolders = [require('node:path').resolve(__dirname, '../..')];
module.exports = config;`,
    'index.tsx': `${imports.join('\n')}
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';
globalThis.packages = [${used}];
registerRootComponent(() => <Text>Empty</Text>);`,
  };
  await mkdir(FOLDER, { recursive: true });
  await Promise.all(
    Object.entries(files).map(([name, text]) => writeFile(`${FOLDER}/${name}`, text)),
  );
  await exportWeb(EMPTY_APP, FOLDER);
}
