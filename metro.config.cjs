const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The browser's animation player is packaged instead of fetched from outside.
config.resolver.assetExts.push('wasm');

module.exports = config;
