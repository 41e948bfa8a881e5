import { useTranslator } from '@yav/core';
import { NotesCard } from '@yav/ui';
import type { SaleProductRecord } from './SaleProductRecord';

export function ProductDescription({ product }: { product: SaleProductRecord }) {
  const { t } = useTranslator();
  return (
    <>
      <NotesCard title={t('Base_Description')} data={product.description} />
      <NotesCard title={t('Sale_InternalDescription')} data={product.internalDescription} />
    </>
  );
}
