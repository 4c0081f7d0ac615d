import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';

/**
 * Says so when Node.js is too old, and installs the packages when one is missing or of another version: after
 * cloning, after pulling. It runs by itself before `npm start` and `npm test`.
 */

const { engines, dependencies, devDependencies } = readJson('package.json');
const oldest = engines.node.slice('>='.length);
if (isOlder(process.versions.node, oldest)) {
  console.error(`Lanshu needs Node.js ${oldest} or newer, and this is ${process.versions.node}.`);
  process.exit(1);
}

const wanted = Object.entries({ ...dependencies, ...devDependencies });

if (!wanted.every(([name, version]) => installedVersion(name) === version)) {
  console.log('Installing the packages that Lanshu needs. This takes about a minute, once.');
  const { status } = spawnSync('npm install --no-save --no-audit --no-fund --loglevel=error', {
    stdio: 'inherit',
    shell: true,
  });
  process.exit(status ?? 1);
}

function isOlder(version, than) {
  return version.localeCompare(than, 'en', { numeric: true }) < 0;
}

function installedVersion(name) {
  const path = `node_modules/${name}/package.json`;
  return existsSync(path) ? readJson(path).version : undefined;
}

function readJson(path) {
  return JSON.parse(readFileSync(path, 'utf8'));
}
