/*
 * Gives, by model and then by field, the values that a field can hold, each with its title. The
 * same number differs between models: 3 is "Realized" for a stock move but "In progress" for an
 * inventory, so a lookup needs both keys.
 */
import { models } from '../database/models.ts';

/**
 * Pairs keep numbers as numbers; as keys of an object they would become strings.
 */
type Items = Array<[value: number | string, title: string]>;

/** Values of the fields that hold one out of a list. */
export const selections: Record<string, Record<string, Items>> = {
  [models.StockMove]: {
    statusSelect: [
      [1, 'Draft'],
      [2, 'Planned'],
      [3, 'Realized'],
      [4, 'Canceled'],
    ],
    typeSelect: [
      [1, 'Internal move'],
      [2, 'Outgoing move'],
      [3, 'Incoming move'],
    ],
    availableStatusSelect: [
      [1, 'Available'],
      [2, 'Partially available'],
      [3, 'Unavailable'],
    ],
  },
  [models.StockLocation]: {
    typeSelect: [
      [1, 'Internal'],
      [2, 'External'],
      [3, 'Virtual'],
    ],
  },
  [models.Inventory]: {
    statusSelect: [
      [1, 'Draft'],
      [2, 'Planned'],
      [3, 'In progress'],
      [4, 'Completed'],
      [5, 'Validated'],
      [6, 'Canceled'],
    ],
  },
  [models.StockCorrection]: {
    statusSelect: [
      [1, 'Draft'],
      [2, 'Validated'],
    ],
  },
  [models.Product]: {
    procurementMethodSelect: [
      ['buy', 'Buy'],
      ['produce', 'Produce'],
      ['buyAndProduce', 'Buy and produce'],
    ],
  },
};
