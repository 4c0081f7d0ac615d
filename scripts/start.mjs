import { createRequire } from 'node:module';

/** `npm start`: starts Expo's server and opens the app in the browser, where there is one to open. */

const { env, platform, argv } = process;

// Expo would send statistics of its use, with an id of this machine.
env.EXPO_NO_TELEMETRY = '1';

// Expo waits for what opens the browser, and stops where that fails. On Linux a shell opens it beside the
// server, which serves on. Expo divides the arguments at blanks, so the shell gets tabs.
if (platform === 'linux' && !env.WSL_DISTRO_NAME) {
  env.BROWSER_ARGS = `-c BROWSER=\tsetsid\t${env.BROWSER || 'xdg-open'}\t"$0"&`;
  env.BROWSER = 'sh';
}

argv.splice(2, 0, 'start', '--web');
createRequire(import.meta.url)('expo/bin/cli');
