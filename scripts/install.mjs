import { createHash } from 'node:crypto';
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { fail, isThere, root, run } from './shell.mjs';

const OLDEST_NODE = 20;
/** What the tools need. */
const OWN_NODE = 24;
const STAMP = join(root, 'node_modules/.installed');

const lockHash = () =>
  createHash('sha256')
    .update(readFileSync(join(root, 'package-lock.json')))
    .digest('hex');

// The installation replaces the project's own Node, so it must not run on it.
const pathWithoutProject = () =>
  process.env.PATH.split(delimiter)
    .filter((folder) => !folder.startsWith(join(root, 'node_modules')))
    .join(delimiter);

function isInstalled() {
  return isThere('node_modules/.installed') && readFileSync(STAMP, 'utf8') === lockHash();
}

/** Says that the packages are those of the lock file. */
export function noteInstallation() {
  mkdirSync(join(root, 'node_modules'), { recursive: true });
  writeFileSync(STAMP, lockHash());
}

async function installPackages() {
  console.log('Installing the packages (once, a minute or two) ...');
  const { code, output } = await run('npm ci --no-audit --no-fund --loglevel=error', {
    quiet: true,
    more: { PATH: pathWithoutProject() },
  });
  if (code !== 0) {
    console.error(output);
    fail('The packages could not be installed: see above. Is the network there?');
  }
  // npm may be set to run no scripts, so not the one that notes it either.
  noteInstallation();
}

/** Brings the project's packages to what the lock file says; does nothing when they are there. */
export async function install() {
  const major = Number(process.versions.node.split('.')[0]);
  if (major < OLDEST_NODE) {
    fail(`Node.js ${OLDEST_NODE} or later is needed; this is ${process.versions.node}.`);
  }
  if (!isInstalled()) await installPackages();
  if (major < OWN_NODE && !isThere('node_modules/.bin/node')) {
    fail(
      `npm runs no scripts here, and only one brings the project's own Node. Run "npm rebuild node --ignore-scripts=false", or use Node.js ${OWN_NODE} or later.`,
    );
  }
}
