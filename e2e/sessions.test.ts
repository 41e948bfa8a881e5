import assert from 'node:assert/strict';
import { test } from 'node:test';
import { app, logIn, openAppForEachTest, openMenu, press, seen } from './support/app.ts';

openAppForEachTest();

test('a new user finds the way in, around and out', async () => {
  const { page } = app;
  await logIn({ password: 'mistyped' });
  await seen('Wrong username or password');
  await page.getByPlaceholder('Password').fill('demo');
  await press('Login');
  await seen('Alice Martin');

  await openMenu('Stock', 'Warehouse figures');
  await seen('Lines picked per day');

  await press('Menu');
  await press('User');
  await press('Settings');
  await press('English (United Kingdom)');
  await page.getByText('Français (France)').click();
  await seen('Paramètres');
  await press('Purple');
  await page.getByText('Light', { exact: true }).click();

  await press('Retour');
  await press('Se déconnecter');
  await page.getByText('Atelier', { exact: true }).click();
  await page.getByPlaceholder('Mot de passe').fill('demo');
  await press('Se connecter');
  await seen('Alice Martin');
});

test('a session that the server has ended leads back to the login, with one word', async () => {
  const { page, control } = app;
  await logIn();
  // What the app reads after the login is answered by then.
  await openMenu('Stock', 'Customer delivery');
  await seen('DEL00101');
  await control.expireSessions();
  // A reply that was still awaited may bring the end by itself.
  await page
    .getByText('DEL00101')
    .click({ timeout: 2000 })
    .catch(() => {});
  await seen('User disconnected');
  await seen('Atelier');
  assert.equal(await page.getByText('User disconnected').count(), 1);
});

test('the next user of a phone sees nothing of the last, however slow the server', async () => {
  const { page, control } = app;
  await logIn();
  await seen('Deliveries to prepare');
  for (const name of ['Menu', 'Stock', 'Menu']) await press(name);
  await seen('Server page');
  await press('User');
  await control.addFault({ path: '/ws/', delay: 1500, times: null });
  await press('Log out');

  await press('Create a session');
  await logIn({ username: 'marie', session: 'Marie' });
  await page.getByRole('button', { name: 'Menu' }).waitFor();
  const leftOver = page.getByText(/Alice Martin|Server page|Deliveries to prepare/);
  assert.equal(await leftOver.count(), 0);
  await seen('Marie Dupont');
  assert.equal(await page.getByText('Server page').count(), 0);
});

test('a list keeps its rows when the server goes away', async () => {
  await logIn();
  await openMenu('Stock', 'Customer delivery');
  await seen('DEL00101');
  await app.stopServer();
  await press('Menu');
  await press('User');
  await openMenu('Stock', 'Customer delivery');
  await seen('No internet connection');
  await seen('DEL00101');
});
