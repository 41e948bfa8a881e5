import { useDispatch, useSelector } from '@yav/core';
import { afterFrame } from '@yav/ui';
import { useEffect } from 'react';
import { fetchSaleConfig } from './saleConfigSlice';

/** Whose usual prices count: the products' or the sale orders'. */
export type TaxModeKind = 'base' | 'sale';

const TAX_MODE = { Always_WT: 1, Always_ATI: 2, WT_by_default: 3, ATI_by_default: 4 };
const WITHOUT_TAX: unknown[] = [TAX_MODE.Always_WT, TAX_MODE.WT_by_default];
const WITH_TAX: unknown[] = [TAX_MODE.Always_ATI, TAX_MODE.ATI_by_default];

/** Tells whether prices of this kind (`inAti`: with all taxes) are unusual on this server. */
export function useTaxModeIndicator(inAti?: boolean | null, kind: TaxModeKind = 'base'): boolean {
  const dispatch = useDispatch();
  const companyId = useSelector(({ user }) => user.user.activeCompany?.id);
  useEffect(() => {
    afterFrame(() => dispatch(fetchSaleConfig({ companyId })));
  }, [dispatch, companyId]);

  const usualMode = useSelector(({ appConfig, sale_saleConfig }) =>
    kind === 'sale'
      ? sale_saleConfig.saleConfig?.saleOrderInAtiSelect
      : appConfig.base?.productInAtiSelect,
  );
  return (inAti ? WITHOUT_TAX : WITH_TAX).includes(usualMode);
}
