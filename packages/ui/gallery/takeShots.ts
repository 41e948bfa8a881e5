/**
 * Draws every section of the gallery in each theme and width, as pictures to look through.
 * Usage, after `npm run gallery:export`: [THEME=light] [WIDTH=360,420] node takeShots.ts [section …]
 */
import { createReadStream, existsSync, mkdirSync, statSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join, normalize } from 'node:path';
import { chromium } from 'playwright-core';

const folder = import.meta.dirname;
const dist = join(folder, 'dist');
const shots = join(folder, 'shots');
const themes: string[] = process.env.THEME?.split(',') ?? ['purple', 'light', 'colorBlind'];
/**
 * `WIDTH=360,420` becomes two numbers; without the variable, three widths are used.
 */
const widths: number[] = process.env.WIDTH?.split(',').map(Number) ?? [360, 420, 1000];
const types: Record<string, string> = { '.html': 'text/html', '.js': 'text/javascript' };

const server = createServer((request, response) => {
  const { pathname } = new URL(request.url ?? '/', 'http://localhost');
  const asked = join(dist, normalize(pathname));
  // A path that is not a file, such as `/`, gets `index.html`. The `isFile` check matters because
  // a directory exists too but cannot be streamed.
  const file = existsSync(asked) && statSync(asked).isFile() ? asked : join(dist, 'index.html');
  response.setHeader('Content-Type', types[extname(file)] ?? 'application/octet-stream');
  createReadStream(file).pipe(response);
});
// Port 0 lets the system pick a free port. It is known only once the server listens, so the
// address below has to wait for this.
await new Promise<void>((resolve) => {
  server.listen(0, '127.0.0.1', resolve);
});
const address = `http://127.0.0.1:${(server.address() as AddressInfo).port}/`;

mkdirSync(shots, { recursive: true });
const browser = await chromium.launch({
  executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
  args: ['--disable-background-networking', '--disable-component-update'],
});

const openPage = async (width: number, section: string, theme: string) => {
  const page = await browser.newPage({ viewport: { width, height: 800 } });
  // Both listeners are attached before `goto`, so that errors during loading are printed too, with
  // the section they belong to.
  page.on('pageerror', (error) => console.error(section, error.message));
  page.on('console', (message) => {
    if (message.type() === 'error') {
      console.error(section, message.text());
    }
  });
  await page.goto(`${address}?section=${section}&theme=${theme}`);
  await page.waitForTimeout(3000);
  return page;
};

/**
 * Takes the section names from the links of the gallery itself. The selector also matches the link
 * that is named after the theme, which must be dropped or it would be drawn as a section.
 */
const readSections = async () => {
  const page = await openPage(360, 'elements', 'purple');
  const links = await page.locator('a[href$="theme=purple"]').allTextContents();
  await page.close();
  return links.filter((name) => name !== 'purple');
};

const takeShot = async (section: string, theme: string, width: number) => {
  const page = await openPage(width, section, theme);
  // The page scrolls inside the app: a window as high as the content shows it whole.
  const height = await page.evaluate(() =>
    Math.max(800, ...[...document.querySelectorAll('div')].map((div) => div.scrollHeight)),
  );
  // Content 2,400 high gives a window of 2,400; content 9,000 high is cut at 6,000. The pause
  // after it gives the layout time to settle before the picture.
  await page.setViewportSize({ width, height: Math.min(height, 6000) });
  await page.waitForTimeout(500);
  await page.screenshot({ path: join(shots, `${section}-${theme}-${width}.png`) });
  await page.close();
};

const wanted = process.argv.slice(2);
// Sections run one after another, but the themes and widths of one run together: 3 × 3 = 9 pages
// at once by default.
for (const section of wanted.length > 0 ? wanted : await readSections()) {
  await Promise.all(
    themes.flatMap((theme) => widths.map((width) => takeShot(section, theme, width))),
  );
}

// The server would keep the process running if it stayed open, so both are closed once the last
// picture is written.
await browser.close();
server.close();
