import assert from 'node:assert/strict';
import { availableParallelism } from 'node:os';
import { suite, test } from 'node:test';
import { modules, type ServerModule, type StandInControl } from '@yav/stand-in-server';
import type { Page } from 'playwright-core';
import { logIn, openApp } from './support/app.ts';
import { watchPage } from './support/watchPage.ts';

const GUEST = 6;
const FRENCH = 2;
const PERMISSION = 'com.zolvec.auth.db.Permission';
const SERVER_MODULE = 'com.zolvec.meta.db.MetaModule';
const REFUSAL = /^Failed to |could not be loaded|^Échec|n'a pas pu être/;
const USER = '[aria-label=User], [aria-label=Utilisateur]';

const [base, ...others] = modules;

/**
 * The buttons of the drawer: the modules, and the menus of the one that is picked. It is there while
 * it is closed, so that a press needs no wait for it to slide in and out.
 */
async function readDrawer(page: Page) {
  const drawer = page.locator('[aria-hidden=true]').filter({ has: page.locator(USER) });
  const buttons = await drawer.locator('[role=button]').evaluateAll(
    (all, user) =>
      all.map((button) => ({
        name: button.getAttribute('aria-label') ?? '',
        isUsable: !button.matches(':disabled, [aria-disabled=true]'),
        isUser: button.matches(user),
      })),
    USER,
  );
  const namesOf = (list: typeof buttons) =>
    list.filter(({ name, isUsable }) => name && isUsable).map(({ name }) => name);
  const foot = buttons.findIndex(({ isUser }) => isUser);
  return {
    // A mark with a reason stands beside those that can't be used.
    modules: namesOf(buttons.slice(0, foot)).filter((name) => name.length < 40),
    menus: namesOf(buttons.slice(foot + 1)),
    press: (name: string) =>
      drawer.locator(`[role=button][aria-label="${name}"]`).last().dispatchEvent('click'),
  };
}

/** In one step: a list that is read again may take its cards away. */
const openFirstRecord = (page: Page) =>
  page.evaluate(() => {
    const links = [...document.querySelectorAll<HTMLElement>('[role=link]')];
    const record = links.find((link) => link.checkVisibility());
    record?.click();
    return record !== undefined;
  });

type Situation = {
  server?: ServerModule[];
  username?: string;
  prepare?: (control: StandInControl) => Promise<unknown>;
  /** The server refuses, and the app says so. */
  isRefused?: boolean;
  /** Each menu is opened once more, when a record stands open in all of them. */
  isWalkedTwice?: boolean;
  /** How many modules can be used; all of them unless told otherwise. */
  offered?: number;
};

/** Goes through all menus on offer, and into the first record of each; gives the number of modules. */
async function walkThrough({ server, username, prepare, isRefused, isWalkedTwice }: Situation) {
  const app = await openApp({}, { modules: server ?? modules });
  const { page, control } = app;
  try {
    const { faults, look } = watchPage(page);
    const refusal = isRefused ? undefined : REFUSAL;
    await prepare?.(control);
    await logIn({ username }, app);
    await page.getByRole('button', { name: 'Menu' }).waitFor();
    await look('the first page', refusal);
    const offered = await readDrawer(page);
    for (const module of offered.modules) {
      await offered.press(module);
      await look(module, refusal);
      const { menus, press } = await readDrawer(page);
      for (const menu of menus) {
        await press(menu);
        await look(`${module}, ${menu}`, refusal);
        if (await openFirstRecord(page))
          await look(`${module}, ${menu}, the first record`, refusal);
      }
      for (const menu of isWalkedTwice ? menus : []) {
        await press(menu);
        await look(`${module}, ${menu} again`, refusal);
      }
    }
    assert.deepEqual(faults, []);
    return offered.modules.length;
  } finally {
    await app.close();
  }
}

async function makeServerOld(control: StandInControl) {
  for (const { id } of await control.records(SERVER_MODULE)) {
    await control.changeRecord(SERVER_MODULE, id, { moduleVersion: '5.0.0' });
  }
}

async function letGuestRead(control: StandInControl, packages: string[]) {
  const permissions = packages.map((object) =>
    control.createRecord(PERMISSION, { name: object, object, canRead: true }),
  );
  const ids = (await Promise.all(permissions)).map(({ id }) => id);
  await control.changeRecord('User', GUEST, { permissions: ids, localization: FRENCH });
}

const ALONE: Record<string, Situation> = Object.fromEntries(
  others.map((module) => [
    `${module.app} alone`,
    { server: [base, module], offered: 1, isWalkedTwice: true },
  ]),
);

/** The module with a text that tells no date wherever its sample data have one. */
const withoutDates = (module: ServerModule): ServerModule => ({
  ...module,
  records: JSON.parse(JSON.stringify(module.records), (_, value) =>
    /^\d{4}-\d\d-\d\d/.test(value) ? 'soon' : value,
  ),
});

const TOGETHER: Record<string, Situation> = {
  'users who may only read': {
    username: 'guest',
    prepare: (control) => letGuestRead(control, ['com.zolvec.*']),
  },
  'users without a right to any module': {
    username: 'guest',
    prepare: (control) => letGuestRead(control, ['com.zolvec.auth.*', 'com.zolvec.apps.base.*']),
    isRefused: true,
  },
  'no configuration at all': {
    server: modules.map((module) => ({ ...module, configurations: {}, mobileSettings: {} })),
  },
  'dates that are none': { server: modules.map(withoutDates) },
  'a server that is too old': { prepare: makeServerOld, offered: 0 },
};

// Each has a browser of its own.
const SITUATIONS_AT_ONCE = Math.ceil(availableParallelism() / 2);

suite('all menus open and explain themselves', { concurrency: SITUATIONS_AT_ONCE }, () => {
  for (const [name, situation] of Object.entries({ ...TOGETHER, ...ALONE })) {
    test(`with ${name}`, async () => {
      const { offered = others.length } = situation;
      assert.equal(await walkThrough(situation), offered);
    });
  }
});
