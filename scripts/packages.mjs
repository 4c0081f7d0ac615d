import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync, rmSync } from 'node:fs';

/**
 * Says so when Node.js is too old, and installs the packages when one is missing or of another version: after
 * cloning, after pulling. It runs by itself before `npm start` and `npm test`.
 */

/** npm writes it last: where it is missing, an installation was broken off. */
const LAST_WRITTEN = 'node_modules/.package-lock.json';
const LOCK = 'package-lock.json';

const { engines, dependencies, devDependencies } = readJson('package.json');
const oldest = engines.node.slice('>='.length);
if (isOlder(process.versions.node, oldest)) {
  console.error(`Lanshu needs Node.js ${oldest} or newer, and this is ${process.versions.node}.`);
  process.exit(1);
}

if (!isInstalled()) {
  console.log('Installing the packages that Lanshu needs. This takes about a minute, once.');
  rmSync(LAST_WRITTEN, { force: true });
  // Each version of npm writes the lock file a little differently, so it changes only along with package.json.
  const save = lockedVersions().every(([, version]) => version) ? '--no-save' : '--save';
  // When they can't reach their registry, some versions of npm end as if all were well, and some never
  // end while they show their progress.
  spawnSync(`npm install ${save} --no-audit --no-fund --no-progress --loglevel=error`, {
    stdio: 'inherit',
    shell: true,
  });
  if (!isInstalled()) {
    console.error('Not all packages could be installed: check the connection, and try again.');
    process.exit(1);
  }
}

function isInstalled() {
  return (
    existsSync(LAST_WRITTEN) &&
    lockedVersions().every(([name, version]) => version && installedVersion(name) === version)
  );
}

/** The packages that are asked for, each with its version unless the lock file lacks it or was asked for another. */
function lockedVersions() {
  const { packages } = existsSync(LOCK) ? readJson(LOCK) : { packages: {} };
  const asked = { ...packages['']?.dependencies, ...packages['']?.devDependencies };
  return Object.entries({ ...dependencies, ...devDependencies }).map(([name, wanted]) => [
    name,
    asked[name] === wanted && packages[`node_modules/${name}`]?.version,
  ]);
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
