import { createAsyncThunk, createSlice } from '@reduxjs/toolkit';
import { handlerApiCall } from '@yav/core';
import { updateProductLocker } from '../products/productSlice';
import type { StockLocationLineRecord } from '../stockLocations/StockLocationRecord';
import { searchStockLocationLine } from '../stockLocations/stockLocationLineApi';
import type { StockMoveLineRecord } from './StockMoveLineRecord';

type RackSearch = {
  stockId?: number | null;
  LineList: StockMoveLineRecord[];
  /** Those whose racks, if the store still holds them, are as they were: nothing is asked for them. */
  knownLines?: StockMoveLineRecord[];
};

/** The products and the location that racks were asked for: lockers of others must not be shown. */
export type RacksOwner = { stockId: number | null; productIds: unknown[] };

export type RackState = {
  loadingRacks: boolean;
  /** For each line what its location holds of the product; nothing where the search failed. */
  racksList: (StockLocationLineRecord[] | null | undefined)[];
  racksOwner: RacksOwner | null;
  latestRequest: { id: string; owner: RacksOwner } | null;
};

const getProductId = ({ product }: StockMoveLineRecord) => product?.id;

export const getRacksOwner = ({ stockId = null, LineList }: RackSearch): RacksOwner => ({
  stockId,
  productIds: LineList.map(getProductId),
});

export const getRacks = createAsyncThunk(
  'Utils/racks',
  (
    { stockId, LineList, knownLines = [] }: RackSearch,
    { getState },
  ): Promise<RackState['racksList']> => {
    const { racksOwner } = (getState() as { rack: RackState }).rack;
    const heldIds = racksOwner?.stockId === (stockId ?? null) ? racksOwner.productIds : [];
    const changedIds = LineList.filter((line) => !knownLines.includes(line)).map(getProductId);
    const isAsked = (id?: number): id is number =>
      id != null && (changedIds.includes(id) || !heldIds.includes(id));
    // A product may stand on many lines, which all show the same locker.
    const productIds = [...new Set(LineList.map(getProductId))].filter(isAsked);
    const racks = new Map(
      productIds.map((productId) => [
        productId,
        handlerApiCall({
          fetchFunction: searchStockLocationLine,
          data: { stockId, productId },
          action: 'Stock_SliceAction_FetchRacks',
          getState,
          responseOptions: { isArrayResponse: true },
        }),
      ]),
    );
    // A line may be a mere text.
    return Promise.all(LineList.map(({ product }) => (product ? racks.get(product.id) : [])));
  },
);

const initialState: RackState = {
  loadingRacks: false,
  racksList: [],
  racksOwner: null,
  latestRequest: null,
};

const rackSlice = createSlice({
  name: 'rack',
  initialState,
  reducers: {},
  extraReducers: (builder) => {
    builder.addCase(getRacks.pending, (state, { meta }) => {
      state.loadingRacks = true;
      state.latestRequest = { id: meta.requestId, owner: getRacksOwner(meta.arg) };
    });
    builder.addCase(getRacks.fulfilled, (state, { meta, payload }) => {
      if (state.latestRequest?.id !== meta.requestId) return;
      state.loadingRacks = false;
      const { owner } = state.latestRequest;
      const { racksOwner, racksList } = state;
      const isSamePlace = racksOwner?.stockId === owner.stockId;
      // What wasn't asked, or can't be read again, is still known.
      state.racksList = payload.map((rack, index) =>
        rack || !isSamePlace
          ? rack
          : racksList[racksOwner.productIds.indexOf(owner.productIds[index])],
      );
      state.racksOwner = owner;
    });
    // The screen that the user comes back to asks for its racks anew.
    builder.addCase(updateProductLocker.fulfilled, (state) => {
      state.latestRequest = null;
    });
  },
});

export const rackReducer = rackSlice.reducer;
