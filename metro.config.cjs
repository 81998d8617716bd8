const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The browser's animation player is packaged instead of fetched from outside.
config.resolver.assetExts.push('wasm');

// A module runs when it is first needed: the app starts without those of its later screens.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

module.exports = config;
