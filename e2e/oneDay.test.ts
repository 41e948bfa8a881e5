import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import {
  app,
  choose,
  logIn,
  openAppForEachTest,
  press,
  pullOutDrawer,
  scan,
  seen,
} from './support/app.ts';

const QUOTATION = 'SO0113';
const BICYCLE = 'RANDO-M-003';

openAppForEachTest();

/** Alice sells, in English, and may do everything. */
let alice: Page;
/** Marie makes, delivers and repairs, in French, as far as her roles let her. */
let marie: Page;

async function logInBoth() {
  alice = app.page;
  const context = await alice.context().browser()!.newContext({ viewport: alice.viewportSize() });
  marie = await context.newPage();
  marie.setDefaultTimeout(15_000);
  await marie.goto(app.url);
  await logIn();
  await logIn({ username: 'marie' }, { page: marie, url: app.url });
}

const shown = (text: string | RegExp) => app.page.getByText(text).filter({ visible: true }).first();
const open = (text: string | RegExp) => shown(text).click();
const field = (name: string) => app.page.getByRole('textbox', { name, exact: true });
const newest = async (model: string) => (await app.control.records(model)).at(-1)!;

async function goTo(module: string, menu: string) {
  await app.page.locator('[aria-label="Menu"]').first().waitFor({ state: 'attached' });
  await pullOutDrawer();
  await press(module);
  // The figures of the warehouse open by themselves.
  if (module === 'Stock') await pullOutDrawer();
  await press(menu);
}

async function confirmQuotation() {
  app.page = alice;
  await goTo('Sales', 'Sale quotations');
  await open(QUOTATION);
  await press('Confirm');
  await seen('Not delivered');
  await press('Check customer delivery');
  await seen('Partially');
}

async function makeMissingWheel() {
  app.page = marie;
  await goTo('Production', 'Ordre de fabrication');
  await open(new RegExp(QUOTATION));
  await press('Démarrer');
  await open('Produits finis');
  await open('Roue avant 700C');
  await press('+');
  await press('Enregistrer');
  await seen('Quantité modifiée.');
  await press('Retour');
  await press('Terminer');
  await seen('Terminé');
}

async function deliver() {
  await goTo('Stock', 'Livraison client');
  const { stockMoveSeq } = (await app.control.records('StockMove')).find(
    ({ origin }) => origin === QUOTATION,
  )!;
  await seen('DEL00101');
  await scan(stockMoveSeq);
  await seen('Réaliser');
  await open('[RANDO-M]');
  await seen('Aucun numéro de suivi configuré');
  await scan(BICYCLE);
  await press('Ajouter');
  await press('+');
  await press('Valider');
  await seen('Ligne de mouvement modifiée.');
  // A scanned line opens without a check.
  await scan('WHL-FRONT-700');
  await field('Quantité prélevée').fill('4');
  await press('Valider');
  await press('Réaliser');
  await seen('Mouvement de stock réalisé.');
}

async function reportFault() {
  app.page = alice;
  await goTo('Sales', 'Sale orders');
  await open(QUOTATION);
  await seen('Delivered');

  await goTo('Helpdesk', 'Create ticket');
  await field('Subject').fill('The new bike creaks');
  await choose(field('Customer'), 'Bristol Bi', 'P0003 - Bristol Bicycle Works');
  await press('Save');
  await app.page.waitForFunction(
    () => document.querySelector<HTMLInputElement>('[aria-label=Subject]')?.value === '',
  );
}

async function repairBicycle() {
  app.page = marie;
  await goTo('Intervention', 'Du jour');
  await open('Bristol Bicycle Works');
  await press('Démarrer');
  await press('Équipements');
  await press('Lier un équipement');
  await open('Touring bike Randonneur, M');
  await press('Ajouter');
  await seen('Touring bike Randonneur, M');
  await press('Informations générales');
  await press('Terminer');
  await seen('Terminée');
}

async function bookHours() {
  await goTo('Ressources humaines', 'Feuilles de temps');
  await open('Velocité Atelier');
  await press('Ajouter');
  await choose(field('Projet'), 'Repairs', 'SERVICE - Repairs for clients');
  await choose(field('Tâche'), 'Set up', 'SERVICE-2 Set up new bikes at the clients');
  await field('Duration (heures)').fill('1.5');
  await press('Enregistrer');
  await seen('Brouillon');
}

test('a quotation becomes an order, a wheel, a delivery, a repair and an hour of work', async () => {
  await logInBoth();
  await confirmQuotation();
  await makeMissingWheel();
  await deliver();
  await reportFault();
  await repairBicycle();
  await bookHours();

  const [ticket, bicycle, line, hours] = await Promise.all(
    ['Ticket', 'Equipment', 'EquipmentLine', 'TimesheetLine'].map(newest),
  );
  const visits = await app.control.records('Intervention');
  const repair = visits.find(({ equipmentSet }) => equipmentSet.includes(bicycle.id));
  const client = repair?.deliveredPartner;
  assert.deepEqual([ticket.customerPartner, bicycle.partner], [client, client]);
  assert.equal(line.equipment, bicycle.id);
  assert.equal(hours.hoursDuration, 1.5);
});
