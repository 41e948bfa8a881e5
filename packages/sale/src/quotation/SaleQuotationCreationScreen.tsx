import { EntryScreen, useQuantityFormat, useTranslator } from '@yav/core';
import { ViewAllEditList } from '@yav/ui';
import { useState } from 'react';
import type { CustomerRecord } from '../customers/CustomerRecord';
import { CustomerSearchBar } from '../customers/CustomerSearchBar';
import { ProductSearchBar } from '../products/ProductSearchBar';
import { SaleQuotationCreationButtons } from './SaleQuotationCreationButtons';
import { SaleQuotationCreationQuantityCard } from './SaleQuotationCreationQuantityCard';
import { useNewQuotation } from './useNewQuotation';

/** Composes a quotation without the cart. Nothing is sent before the last press. */
export function SaleQuotationCreationScreen() {
  const { t } = useTranslator();
  const formatQuantity = useQuantityFormat();
  const [customer, setCustomer] = useState<CustomerRecord | null>(null);
  const { lines, inHand, ...quotation } = useNewQuotation();

  return (
    <EntryScreen
      isFilled={lines.length > 0 || Boolean(inHand?.qty)}
      buttons={
        <SaleQuotationCreationButtons
          isProduct={inHand !== null}
          productQty={inHand?.qty ?? 0}
          isEditionMode={inHand?.isEditionMode ?? false}
          addProduct={quotation.addProduct}
          lines={lines}
          customerId={customer?.id}
        />
      }
    >
      <CustomerSearchBar defaultValue={customer} onChange={setCustomer} isScrollViewContainer />
      {customer && (
        <>
          <ViewAllEditList
            title={t('Sale_Products')}
            lines={lines.map(({ id, product, qty, unit }) => ({
              id,
              name: product.name ?? '',
              qty: formatQuantity(qty),
              unitName: unit?.name ?? undefined,
            }))}
            currentLineId={inHand?.isEditionMode ? inHand.product.id : null}
            setLines={(remaining) => quotation.keepLines(remaining.map(({ id }) => id))}
            handleEditLine={({ id }) => quotation.editLine(id)}
            translator={t}
          />
          {inHand ? (
            <SaleQuotationCreationQuantityCard
              key={inHand.product.id}
              productName={inHand.product.name}
              productQty={inHand.qty}
              setProductQty={quotation.setQty}
              cancelProduct={quotation.cancelProduct}
            />
          ) : (
            <ProductSearchBar onChange={quotation.takeProduct} isScrollViewContainer />
          )}
        </>
      )}
    </EntryScreen>
  );
}
