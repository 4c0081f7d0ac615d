import { createRequire } from 'node:module';

/** `npm start`: starts Expo's server and opens the app in the browser, where there is one to open. */

const { env, platform, argv } = process;

// Without a screen there is none, and Expo would stop there instead of serving on.
const hasScreen = env.DISPLAY || env.WAYLAND_DISPLAY || env.WSL_DISTRO_NAME;
if (platform === 'linux' && !hasScreen) env.BROWSER ??= 'none';

argv.splice(2, 0, 'start', '--web');
createRequire(import.meta.url)('expo/bin/cli');
