import type { App } from './openApp.ts';

type User = { username?: string; password?: string; session?: string };

/** Creates a connection session and connects with it. */
export async function logIn(
  { page, url }: App,
  { username = 'demo', password, session = 'Atelier' }: User = {},
) {
  await page.getByPlaceholder('Session name').fill(session);
  await page.getByPlaceholder('Url').fill(url);
  await page.getByPlaceholder('Username').fill(username);
  await page.getByPlaceholder('Password').fill(password ?? username);
  await page.getByRole('button', { name: 'Login' }).click();
}

/** A scan of the hardware scanner. */
export const scan = ({ page }: App, value: string) =>
  page.evaluate(
    (detail) => {
      globalThis.dispatchEvent(new CustomEvent('yav:scan', { detail }));
    },
    { value, type: 'LABEL-TYPE-CODE128' },
  );
