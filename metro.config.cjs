const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('wasm', 'woff2'); // the code reader, the browser's typeface
config.cacheVersion = process.env.EXPO_PUBLIC_SERVER ?? ''; // it is written into the code
config.transformer.asyncRequireModulePath = require.resolve('./run/loadPart.cjs');
// A module runs when it is first used, not when it is first named: the start does less.
config.transformer.getTransformOptions = async () => ({ transform: { experimentalImportSupport: true, inlineRequires: true } });
module.exports = config;
