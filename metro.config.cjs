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

// Settings are written into the code: a build with others takes none of it from the cache.
config.cacheVersion = JSON.stringify(
  Object.entries(process.env)
    .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
    .sort(),
);

module.exports = config;
