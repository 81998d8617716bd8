const { readdirSync } = require('node:fs');
const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The browser's animation player is packaged instead of fetched from outside.
config.resolver.assetExts.push('wasm');

/** The product page is read as a whole, while its product is on the way. */
const readAtOnce = [
  'product-page',
  'variants',
  'products/details',
  'products/state',
  'saved-lists/saving',
]
  .map((feature) => join(__dirname, 'src/features', feature))
  .flatMap((folder) => readdirSync(folder, { recursive: true }).map((file) => join(folder, file)))
  .filter((file) => /\.tsx?$/.test(file) && !file.endsWith('ProductScreen.tsx'));

// A module runs when it is first needed: the app starts without those of its later screens.
const inlineRequires = { blockList: Object.fromEntries(readAtOnce.map((file) => [file, true])) };
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires },
});

/** The sandbox's address and keys, and the developers' screens. */
const FOR_DEVELOPERS = ['src/core/config/sandbox.ts', 'src/features/developer/'];

const isForDevelopers = ({ filePath = '' }) =>
  FOR_DEVELOPERS.some((place) => filePath.startsWith(join(__dirname, place)));

// Shoppers get an empty module in place of each of these. A condition in the code couldn't leave them
// out, because imports are followed before dead code is dropped.
if (process.env.EXPO_PUBLIC_APP_ENV === 'production') {
  config.resolver.resolveRequest = (context, name, platform) => {
    const found = context.resolveRequest(context, name, platform);
    return isForDevelopers(found) ? { type: 'empty' } : found;
  };
}

// Settings are written into the code: a build with others takes none of it from the cache.
config.cacheVersion = JSON.stringify(
  Object.entries(process.env)
    .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
    .sort(),
);

module.exports = config;
