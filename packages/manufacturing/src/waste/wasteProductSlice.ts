import {
  createServerAction,
  createServerSlice,
  createStandardSearch,
  getActionApi,
  getSearchCriterias,
  nothingToAsk,
  type ServerReply,
  sendInTurn,
} from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { ManufOrderRecord } from '../orders/ManufOrderRecord';
import { fetchManufacturingOrder, fetchManufOrder } from '../orders/manufacturingOrderSlice';
import type { OrderVersion } from '../products/prodProductApi';
import { fetchProdProductWithId, type ProdProductRecord } from '../products/prodProductSlice';
import { refuse } from '../shared/refuse';

type WasteSearch = {
  manufOrderId: number;
  searchValue?: string | null;
  page?: number;
  pages?: number;
};

const fieldKey = 'manufacturing_prodProduct';

const getOrder = ({ data }: ServerReply): ManufOrderRecord | undefined => data?.data?.[0];

/** The order names its waste products. */
export const fetchManufacturingOrderWasteProducts = ({
  manufOrderId,
  searchValue,
  page = 0,
  pages,
}: WasteSearch): Promise<ServerReply<ProdProductRecord> | null | undefined> =>
  sendInTurn(
    () => fetchManufacturingOrder({ manufOrderId }),
    (reply) => {
      const ids = getOrder(reply)?.wasteProdProductList?.map(({ id }) => id) ?? [];
      if (ids.length === 0) return nothingToAsk();
      return createStandardSearch({
        model: MODEL.ProdProduct,
        fieldKey,
        criteria: [
          getSearchCriterias(fieldKey, searchValue),
          {
            operator: 'or',
            criteria: ids.map((value) => ({ fieldName: 'id', operator: '=', value })),
          },
        ],
        page,
        pages,
        provider: 'model',
      });
    },
  );

type NewWaste = OrderVersion & { productId?: number; qty: number };

export const createManufacturingOrderWasteProduct = ({
  manufOrderVersion,
  manufOrderId,
  productId,
  qty,
}: NewWaste) =>
  getActionApi().send({
    url: `ws/yav/manuf-order/${manufOrderId}/waste-product`,
    method: 'post',
    body: { version: manufOrderVersion, productId, qty },
    description: 'create manufacturing order waste product',
  });

type WasteChange = {
  prodProductVersion?: number;
  prodProductId: number;
  qty: number;
};

export const updateManufacturingOrderWasteProduct = ({
  prodProductVersion,
  prodProductId,
  qty,
}: WasteChange) =>
  getActionApi().send({
    url: `ws/yav/manuf-order/waste-product/${prodProductId}`,
    method: 'put',
    body: { version: prodProductVersion, qty },
    description: 'update manufacturing order waste product',
  });

const DONE = 0;
const NOT_DECLARED = 'Could not declare waste products';

/** It is declared only if the order has got the stock move of its waste, whatever was answered. */
export const declareManufacturingOrderWasteProduct = ({
  manufOrderVersion,
  manufOrderId,
}: OrderVersion) => {
  let message = NOT_DECLARED;
  return sendInTurn(
    () =>
      getActionApi().send({
        url: 'ws/action/',
        method: 'post',
        body: {
          action: 'com.zolvec.apps.production.web.ManufOrderController:generateWasteStockMove',
          data: {
            context: { _model: MODEL.ManufOrder, id: manufOrderId, version: manufOrderVersion },
          },
          model: MODEL.ManufOrder,
        },
        description: 'declare manufacturing order waste product',
      }),
    ({ data }) => {
      message = data?.messageStatus ?? message;
      return data?.status === DONE ? fetchManufacturingOrder({ manufOrderId }) : refuse(message);
    },
    async (reply) => {
      const wasteStockMove = getOrder(reply)?.wasteStockMove;
      if (!wasteStockMove) return refuse(message);
      return {
        data: {
          messageStatus: `Waste products declared in stock move ${wasteStockMove.stockMoveSeq}`,
          data: [{ stockMoveCreated: true, wasteStockMove }],
        },
      };
    },
  );
};

export const fetchWasteProducts = createServerAction('wasteProducts/fetchWasteProducts', {
  fetchFunction: fetchManufacturingOrderWasteProducts,
  action: 'Manufacturing_SliceAction_FetchWasteProducts',
  responseOptions: { isArrayResponse: true },
});

const forWrite = { isArrayResponse: false, showToast: true } as const;

export const addWasteProductToManufOrder = createServerAction(
  'wasteProducts/addWasteProductToManufOrder',
  {
    fetchFunction: createManufacturingOrderWasteProduct,
    action: 'Manufacturing_SliceAction_CreateWasteProduct',
    responseOptions: forWrite,
    afterCall: ({ manufOrderId }, { dispatch }) => dispatch(fetchManufOrder({ manufOrderId })),
  },
);

export const updateWasteProductOfManufOrder = createServerAction(
  'wasteProducts/updateWasteProductOfManufOrder',
  {
    fetchFunction: updateManufacturingOrderWasteProduct,
    action: 'Manufacturing_SliceAction_UpdateWasteProductQty',
    responseOptions: forWrite,
    // The list reads itself when the user is back there.
    afterCall: ({ prodProductId }, { dispatch }) =>
      dispatch(fetchProdProductWithId({ productId: prodProductId })),
  },
);

export const declareWasteProductsOfManufOrder = createServerAction(
  'wasteProducts/declareWasteProductsOfManufOrder',
  {
    fetchFunction: declareManufacturingOrderWasteProduct,
    action: 'Manufacturing_SliceAction_DeclareWasteProducts',
    responseOptions: forWrite,
    afterCall: ({ manufOrderId }, { dispatch }) => dispatch(fetchManufOrder({ manufOrderId })),
  },
);

export const wasteProductReducer = createServerSlice('wasteProducts', {
  lists: { wasteProductList: { action: fetchWasteProducts, owner: 'manufOrderId' } },
});
