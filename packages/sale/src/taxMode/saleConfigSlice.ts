import { createRecordSearch, createServerSlice } from '@yav/core';
import { MODEL } from '../models/MODEL';

type SaleConfigRecord = { id: number; saleOrderInAtiSelect?: number | null };

/** The sale configuration of a company. */
export const fetchSaleConfig = createRecordSearch<SaleConfigRecord, { companyId?: number | null }>(
  'sale_saleConfig/fetchSaleConfig',
  {
    model: MODEL.SaleConfig,
    fieldKey: 'sale_saleConfig',
    owner: { companyId: 'company.id' },
    isFirstOnly: true,
    action: 'Sale_SliceAction_FetchSaleConfig',
  },
);

export const fetchSaleConfigApi = fetchSaleConfig.request;

export const saleConfigReducer = createServerSlice('sale_saleConfig', {
  records: { saleConfig: { action: fetchSaleConfig, loading: 'loadingSaleConfig' } },
});
