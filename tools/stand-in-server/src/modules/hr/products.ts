import type { Translations } from '../../database/recordReply.ts';
import type { Row } from '../../suite/ServerModule.ts';

type ProductRow = [code: string, name: string, french: string, more?: Record<string, unknown>];

const firstId = 6001;

const activities: ProductRow[] = [
  ['ACT-WORKSHOP', 'Workshop hours', "Heures d'atelier"],
  ['ACT-DESIGN', 'Design hours', 'Heures de conception'],
  ['ACT-SITE', 'Hours at the client', 'Heures chez le client'],
  ['ACT-OFFICE', 'Office hours', 'Heures de bureau'],
];

const expenseTypes: ProductRow[] = [
  ['EXP-MEAL', 'Meal', 'Repas'],
  ['EXP-HOTEL', 'Hotel', 'Hôtel'],
  ['EXP-TRAIN', 'Train and bus', 'Train et bus', { blockExpenseTax: true }],
  ['EXP-PARK', 'Parking and tolls', 'Parking et péages'],
  ['EXP-TOOL', 'Small tools', 'Petit outillage'],
  ['EXP-GIFT', 'Gifts for clients', 'Cadeaux clients', { unavailableToUsers: true }],
];

const rows = [
  ...activities.map((row) => ({ row, kind: { isActivity: true, expense: false } })),
  ...expenseTypes.map((row) => ({ row, kind: { isActivity: false, expense: true } })),
];

/** What hours and receipts are booked on. None of it is sold or lies in the stock. */
export const products: Row[] = rows.map(({ row: [code, name, , more], kind }, index) => ({
  id: firstId + index,
  code,
  name,
  fullName: `[${code}] ${name}`,
  productTypeSelect: 'service',
  dtype: 'Product',
  isModel: false,
  sellable: false,
  stockManaged: false,
  unavailableToUsers: false,
  blockExpenseTax: false,
  ...kind,
  ...more,
}));

export const productFrench: Translations = Object.fromEntries(
  rows.flatMap(({ row: [code, name, french] }) => [
    [name, french],
    [`[${code}] ${name}`, `[${code}] ${french}`],
  ]),
);

export function hrProduct(code: string): number {
  const found = products.find((product) => product.code === code);
  if (!found) throw new Error(`No product ${code}`);
  return found.id as number;
}
