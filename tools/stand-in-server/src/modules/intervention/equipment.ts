import { day } from '../../suite/dates.ts';
import type { Records, Row } from '../../suite/ServerModule.ts';
import { productNamed } from '../base/products.ts';
import { trackingNumberNamed } from '../stock/warehouse.ts';
import { contractOf } from './contracts.ts';
import { models } from './models.ts';

export const families = { bicycle: 1, station: 2, workshop: 3, battery: 4 };

type Family = keyof typeof families;

/** What stands at a client: a place holds equipment and further places. */
type Item = { name: string; family?: Family; isOut?: true; holds?: Item[] };

const bikes = (names: string, count: number): Item[] =>
  Array.from({ length: count }, (_, index) => ({
    name: `${names} ${String(index + 1).padStart(2, '0')}`,
    family: 'bicycle',
    ...(index % 5 === 3 && { isOut: true }),
  }));

const parks: Record<number, Item[]> = {
  1: [
    {
      name: 'Repair workshop',
      holds: [
        { name: 'Wheel truing machine', family: 'workshop' },
        { name: 'Spray booth', family: 'workshop', isOut: true },
        { name: 'Compressor', family: 'workshop' },
      ],
    },
    { name: 'Cargo bike for test rides', family: 'bicycle' },
  ],
  2: [{ name: 'Rental fleet', holds: bikes('Touring bike', 4) }],
  3: [{ name: 'Frame jig', family: 'workshop' }],
  5: [
    {
      name: 'Old Port station',
      holds: [
        { name: 'Payment terminal', family: 'station' },
        {
          name: 'Quay side',
          holds: [
            { name: 'Dock 1', family: 'station' },
            { name: 'Dock 2', family: 'station', isOut: true },
          ],
        },
        { name: 'Dock 3', family: 'station' },
        { name: 'Battery box', family: 'battery' },
      ],
    },
    { name: 'Station square', holds: [{ name: 'Dock 4', family: 'station' }] },
    { name: 'Municipal depot', holds: bikes('City bike', 14) },
    { name: 'Floor pump of the town hall', family: 'workshop' },
  ],
  6: [{ name: 'Bike with electric assist', family: 'battery' }],
};

export const equipmentNumber = (id: number): string => `EQ${String(id).padStart(5, '0')}`;

const rows: Array<Row & { id: number; name: string }> = [];

function add(items: Item[], partner: number, parentEquipment: number | null): void {
  for (const { name, family, isOut, holds } of items) {
    const id = rows.length + 1;
    const sequence = equipmentNumber(id);
    rows.push({
      id,
      sequence,
      name,
      code: name.toUpperCase().replace(/[^A-Z0-9]+/g, '-'),
      fullName: `${sequence} - ${name}`,
      partner,
      parentEquipment,
      typeSelect: holds ? 'place' : 'equipment',
      inService: !isOut,
      equipmentFamily: family ? families[family] : null,
      commissioningDate: holds ? null : day(-300 - 9 * id),
      customerWarrantyOnPartEndDate: holds ? null : day(430 - 9 * id),
      scheduleOfOperation: family === 'station' ? 'Day and night' : null,
      specificAccessSchedule: family === 'station' ? 'Not on market days before 14:00' : null,
      comments: isOut ? 'Out of service until the spare part is here.' : null,
      contract: holds ? null : contractOf(partner),
    });
    add(holds ?? [], partner, id);
  }
}

for (const [partner, items] of Object.entries(parks)) add(items, Number(partner), null);
/** Sold two days ago. */
add([{ name: 'Touring bike for the shop', family: 'bicycle' }], 3, null);

export function equipmentNamed(name: string): number {
  const found = rows.find((row) => row.name === name);
  if (!found) throw new Error(`No equipment ${name}`);
  return found.id;
}

const drawings: Record<string, string[]> = {
  'Old Port station': ['accessory', 'bicycle'],
  'Dock 3': ['accessory', 'workshop', 'wheel'],
  'Battery box': ['drivetrain'],
  'Wheel truing machine': ['wheel', 'workshop'],
  'Cargo bike for test rides': ['bicycle', 'brake'],
  'City bike 01': ['bicycle'],
};

const pictures = Object.entries(drawings).flatMap(([name, kinds]) =>
  kinds.map((drawing, index) => ({ name, drawing, fileName: `${name}, ${index + 1}.png` })),
);

const firstFile = 7101;

type LineRow = [equipment: string, product: string, quantity: number, trackingNumber?: string];

const lines: LineRow[] = [
  ['Cargo bike for test rides', 'PORTEUR', 1, 'PORTEUR-001'],
  ['Cargo bike for test rides', 'BRK-PADS', 2],
  ['Cargo bike for test rides', 'LOK-U', 1],
  ['City bike 01', 'FLANEUR-M', 1, 'FLANEUR-M-002'],
  ['City bike 01', 'LGT-FRONT', 1],
  ['City bike 01', 'RIM-TAPE', 4.5],
  ['Bike with electric assist', 'E-ASSIST', 1],
  ['Touring bike for the shop', 'RANDO-M', 1, 'RANDO-M-002'],
];

export const equipment: Records = {
  [models.EquipmentFamily]: [
    { id: families.bicycle, name: 'Bicycles' },
    { id: families.station, name: 'Docking stations' },
    { id: families.workshop, name: 'Workshop machines' },
    { id: families.battery, name: 'Batteries and motors' },
  ],
  [models.Equipment]: rows,
  [models.EquipmentLine]: lines.map(([name, code, quantity, trackingNumber]) => ({
    equipment: equipmentNamed(name),
    product: productNamed(code).id,
    quantity,
    trackingNumber: trackingNumber ? trackingNumberNamed(trackingNumber) : null,
    comments: code === 'BRK-PADS' ? 'Changed at the last visit.' : null,
  })),
  [models.MetaFile]: pictures.map(({ drawing, fileName }, index) => ({
    id: firstFile + index,
    fileName,
    fileType: 'image/png',
    drawing,
    tint: index,
  })),
  [models.Picture]: pictures.map(({ name }, index) => ({
    equipment: equipmentNamed(name),
    pictureFile: firstFile + index,
  })),
};
