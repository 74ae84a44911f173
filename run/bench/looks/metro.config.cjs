/**
 * Lets the page in this folder use sources and packages from three folders up.
 */
const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const house = join(__dirname, '../../..');
const config = getDefaultConfig(__dirname);
config.watchFolders = [house];
config.resolver.nodeModulesPaths = [join(house, 'node_modules')];
module.exports = config;
