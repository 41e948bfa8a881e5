/*
 * Fetches the object descriptions of one process line and keeps them in the store as a list. The
 * `prodProcessLineId` of the search is compared with `prodProcessLine.id` on the server's records,
 * and the reducer names the same parameter as the list's owner.
 */
import { createRecordSearch, createServerSlice, type ServerRecord } from '@yav/core';
import { MODEL } from '../models/MODEL';

export type ProductionFileRecord = {
  id: number;
  image?: ServerRecord | null;
  /** HTML. */
  description?: string | null;
};

export const fetchProductionFile = createRecordSearch<
  ProductionFileRecord,
  { prodProcessLineId?: number | null }
>('productionFile/fetchProductionFile', {
  model: MODEL.ObjectDescription,
  fieldKey: 'manufacturing_productionFile',
  owner: { prodProcessLineId: 'prodProcessLine.id' },
  action: 'Manufacturing_SliceAction_FetchProductionFile',
});

export const searchProductionFile = fetchProductionFile.request;

export const productionFileReducer = createServerSlice('productionFile', {
  lists: { productionFileList: { action: fetchProductionFile, owner: ['prodProcessLineId'] } },
});
