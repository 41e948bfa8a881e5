/*
 * Extends the stock module's figures for one product with three totals from manufacturing: what is
 * being built, what orders will consume and how much of that is missing. The handler first calls
 * the stock service registered under the same path, then adds sums over stock move lines to its
 * reply.
 */
import { search } from '../../database/search.ts';
import type { Route, ServiceCall } from '../../http/routes.ts';
import { stockProductServices } from '../stock/stockProducts.ts';
import { models } from './models.ts';
import { statuses } from './statuses.ts';

const path = '/ws/yav/stock-product/fetch-product-with-stock/:id';
/**
 * Found by the exact text of the path, so a change of that path in the stock module has to be made
 * here too.
 */
const stockFigures = stockProductServices.find((service) => service.path === path);

const { planned, inProgress, standBy } = statuses;
const plannedMove = 2;
const missing = 3;

/** Planned quantities of a product in the lines of open manufacturing orders. */
function plannedQuantity({ database, params }: ServiceCall, order: string, availability?: number) {
  // A line counts only while its move is still planned and its order is open. Without an
  // availability the last condition is left out and lines in any availability are summed.
  const criteria = [
    { fieldName: 'product.id', operator: '=', value: Number(params.id) },
    { fieldName: 'stockMove.statusSelect', operator: '=', value: plannedMove },
    { fieldName: `${order}.statusSelect`, operator: 'in', value: [planned, inProgress, standBy] },
    ...(availability ? [{ fieldName: 'availableStatus', operator: '=', value: availability }] : []),
  ];
  const { entities } = search(database, models.StockMoveLine, { data: { criteria }, limit: null });
  return entities.reduce((total, { record }) => total + record.qty, 0);
}

/** The stock's figures of a product, with those that manufacturing knows. */
export const stockFigureServices: Route[] = [
  {
    method: 'POST',
    path,
    handle: (call) => {
      const reply = stockFigures?.handle(call) as { object: Record<string, unknown> };
      // The stock's own figures are spread first, so a manufacturing figure wins should both carry
      // the same name.
      const object = {
        ...reply.object,
        buildingQty: plannedQuantity(call, 'producedManufOrder'),
        consumeManufOrderQty: plannedQuantity(call, 'consumedManufOrder'),
        missingManufOrderQty: plannedQuantity(call, 'consumedManufOrder', missing),
      };
      return { ...reply, object };
    },
  },
];
