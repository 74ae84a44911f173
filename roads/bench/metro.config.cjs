const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { resolver, transformer } = require('../../metro.config.cjs');

// Another entry into the same house, put together as the app is.
const house = join(__dirname, '../..');
const config = getDefaultConfig(__dirname);
config.watchFolders = [house];
config.resolver.nodeModulesPaths = [join(house, 'node_modules')];
config.resolver.assetExts = resolver.assetExts;
Object.assign(config.transformer, {
  asyncRequireModulePath: transformer.asyncRequireModulePath,
  getTransformOptions: transformer.getTransformOptions,
});
// No development server stands behind the walks.
config.resolver.resolveRequest = (context, name, platform) =>
  /\/(setupHMR|messageSocket)$/.test(name) ? { type: 'empty' } : context.resolveRequest(context, name, platform);
module.exports = config;
