import { transformAsync } from '@babel/core';
import { defineConfig, type Plugin } from 'vitest/config';

/** The icon package ships JSX inside .js files, which the test runner does not expect. */
const iconJsx: Plugin = {
  name: 'icon-jsx',
  enforce: 'pre',
  async transform(code, id) {
    if (!id.includes('@expo/vector-icons') || !id.endsWith('.js')) return null;
    const result = await transformAsync(code, {
      filename: id,
      presets: ['babel-preset-expo'],
      caller: { name: 'vitest', platform: 'web', supportsStaticESM: true } as never,
      babelrc: false,
      configFile: false,
    });
    return result?.code ? { code: result.code, map: null } : null;
  },
};

// On Windows, Node.js goes back to the old time zone after a test only if this was set.
process.env.TZ ??= Intl.DateTimeFormat().resolvedOptions().timeZone;

export default defineConfig({
  plugins: [iconJsx],
  define: { __DEV__: 'true', 'process.env.EXPO_OS': '"web"' },
  resolve: {
    tsconfigPaths: true,
    alias: [{ find: /^react-native$/, replacement: 'react-native-web' }],
    extensions: ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.mjs', '.js', '.json'],
    mainFields: ['module', 'main'],
  },
  test: {
    unstubEnvs: true,
    // The longest tests take seconds, and many more where the machine has other work.
    testTimeout: 30_000,
    include: ['src/**/*.test.{ts,tsx}', 'scripts/**/*.test.ts'],
    server: { deps: { inline: [/react-native/, /expo/] } },
  },
});
