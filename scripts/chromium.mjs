import { existsSync } from 'node:fs';
import { fail, run } from './shell.mjs';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

async function find() {
  for (const name of NAMES) {
    // One at a time: a plain sh looks only for the first name that it gets.
    const { code, output } = await run(`command -v ${name}`, { quiet: true });
    if (code === 0) return output.trim();
  }
  return null;
}

async function installPackage() {
  console.log('Installing Chromium ...');
  await run('apt-get update && apt-get install -y --no-install-recommends chromium', {
    quiet: true,
    more: { DEBIAN_FRONTEND: 'noninteractive' },
  });
  return find();
}

/** Playwright has a browser for every system and keeps it outside the project. */
async function download(withLibraries) {
  const { chromium } = await import('playwright-core');
  const path = chromium.executablePath();
  if (!existsSync(path)) {
    console.log('Downloading Chromium (once) ...');
    await run(`playwright-core install ${withLibraries ? '--with-deps' : ''} --no-shell chromium`);
  }
  return existsSync(path) ? path : null;
}

/** Finds the browser for the journeys; installs one where there is none. */
export async function chromium() {
  const found = process.env.CHROMIUM ?? (await find());
  if (found) return found;

  const isRoot = process.getuid?.() === 0;
  const hasPackages = isRoot && (await run('command -v apt-get', { quiet: true })).code === 0;
  return (
    (hasPackages && (await installPackage())) ||
    (await download(hasPackages)) ||
    fail('The browser journeys need Chromium: install it, or name it in CHROMIUM=/its/path.')
  );
}
