const { spawnSync } = require('node:child_process');
require('./scripts/lateCode');
const { getDefaultConfig } = require('expo/metro-config');

// Every build reads this file, also those that Xcode and Gradle begin: old texts that are missing are
// brought first.
if (!process.env.EXPO_OFFLINE) {
  const importer = ['--import', 'tsx', 'scripts/texts/import.mts', '--missing'];
  spawnSync(process.execPath, importer, { cwd: __dirname, stdio: 'inherit' });
}

const config = getDefaultConfig(__dirname);

// Chinese text is written as it is: escaped, it would be twice as long.
config.transformer.minifierConfig = {
  ...config.transformer.minifierConfig,
  output: { ...config.transformer.minifierConfig?.output, ascii_only: false },
};

// In the browser, Animated brings the long lists along, 50 kB, to animate them; nothing here does.
config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && /\/Animated(Flat|Section)List$/.test(name)
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

config.transformerPath = require.resolve('./scripts/plainExports');

module.exports = config;
