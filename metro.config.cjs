const { readdirSync } = require('node:fs');
const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Bundle the browser's animation player. By default, it is downloaded from an outside server.
config.resolver.assetExts.push('wasm');

/**
 * The modules of the product page run as soon as the page opens, while its product is loading. Later
 * they would delay the first rendering of the product.
 */
const runAtOnce = [
  'product-page',
  'variants',
  'products/details',
  'products/state',
  'saved-lists/saving',
]
  .map((feature) => join(__dirname, 'src/features', feature))
  .flatMap((folder) => readdirSync(folder, { recursive: true }).map((file) => join(folder, file)))
  .filter((file) => /\.tsx?$/.test(file) && !file.endsWith('ProductScreen.tsx'));

// All other modules run when they are first used, so that the app starts faster.
const inlineRequires = { blockList: Object.fromEntries(runAtOnce.map((file) => [file, true])) };
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires },
});

/** The sandbox's address and keys, and the pages for developers. */
const FOR_DEVELOPERS = ['src/core/config/sandbox.ts', 'src/features/developer/'];

const isForDevelopers = ({ filePath = '' }) =>
  FOR_DEVELOPERS.some((place) => filePath.startsWith(join(__dirname, place)));

// Production builds contain an empty module instead. A condition in the code wouldn't be enough,
// because the bundler follows imports before it removes dead code.
if (process.env.EXPO_PUBLIC_APP_ENV === 'production') {
  config.resolver.resolveRequest = (context, name, platform) => {
    const found = context.resolveRequest(context, name, platform);
    return isForDevelopers(found) ? { type: 'empty' } : found;
  };
}

// The build settings become part of the compiled code, so each set of settings needs its own cache.
config.cacheVersion = JSON.stringify(
  Object.entries(process.env)
    .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
    .sort(),
);

module.exports = config;
