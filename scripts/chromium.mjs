import { fail, run } from './shell.mjs';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

async function find() {
  const { output } = await run(`command -v ${NAMES.join(' ')}`, { quiet: true });
  return output.trim().split('\n')[0] || null;
}

/** Finds the browser for the journeys; installs it where that is possible without asking. */
export async function chromium() {
  const found = process.env.CHROMIUM ?? (await find());
  if (found) return found;

  const canInstall = process.getuid?.() === 0 && (await run('command -v apt-get')).code === 0;
  if (canInstall) {
    console.log('Installing Chromium ...');
    await run('apt-get update && apt-get install -y --no-install-recommends chromium', {
      quiet: true,
      more: { DEBIAN_FRONTEND: 'noninteractive' },
    });
    const installed = await find();
    if (installed) return installed;
  }
  return fail('The browser journeys need Chromium: install it, or name it in CHROMIUM=/its/path.');
}
