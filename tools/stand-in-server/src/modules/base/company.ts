/*
 * Sample records that others refer to by id, so an id must keep its meaning: a company's currency
 * 1 is the euro, and products.ts measures in units 6 and 7, centimetres and kilograms. Unit names
 * are also keys in french.ts, so rename them in both.
 */
import type { Records } from '../../suite/ServerModule.ts';
import { models } from './models.ts';

export const company: Records = {
  [models.Currency]: [
    { id: 1, code: 'EUR', name: 'Euro', symbol: '€' },
    { id: 2, code: 'GBP', name: 'Pound sterling', symbol: '£' },
  ],
  [models.Company]: [
    { id: 1, code: 'VEL', name: 'Velocité Atelier', currency: 1 },
    { id: 2, code: 'VUK', name: 'Velocité UK', currency: 2 },
  ],
  [models.Language]: [
    { id: 1, code: 'en', name: 'English' },
    { id: 2, code: 'fr', name: 'French' },
  ],
  [models.Localization]: [
    { id: 1, code: 'en_GB', name: 'English (United Kingdom)', language: 1 },
    { id: 2, code: 'fr_FR', name: 'Français (France)', language: 2 },
  ],
  [models.Unit]: [
    { id: 1, name: 'Piece' },
    { id: 2, name: 'Pair' },
    { id: 3, name: 'Box of 50' },
    { id: 4, name: 'Metre' },
    { id: 5, name: 'Litre' },
    { id: 6, name: 'Centimetre' },
    { id: 7, name: 'Kilogram' },
  ],
};
