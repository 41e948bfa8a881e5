import type { SampleData } from '../database/Database.ts';
import { company } from './company.ts';
import { mobile } from './mobile.ts';
import { partners } from './partners.ts';
import { products } from './products.ts';
import { recordTools } from './recordTools.ts';
import { stock } from './stock.ts';
import { bulkMoves } from './stockMoves.ts';
import { users } from './users.ts';

/** A bicycle maker in Nantes with its stock, its clients and its people. */
export function sampleData({ bulkDeliveries }: { bulkDeliveries: number }): SampleData {
  return {
    ...users,
    ...company,
    ...partners,
    ...products,
    ...stock,
    ...bulkMoves(bulkDeliveries),
    ...mobile,
    ...recordTools,
  };
}
