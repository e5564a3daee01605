const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

config.resolver.assetExts.push('woff2');
config.resolver.blockList = [/\/(\.cache|\.localserver|localserver|e2e)\/.*/];

// Metro writes the build's settings into the files it transforms and keeps those files. Without
// this a build with other settings would still carry the old ones.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

module.exports = config;
