import { SaveButton, useTranslator } from '@yav/core';
import { Button, useThemeColor } from '@yav/ui';
import { createSaleOrder } from '../orders/saleOrderSlice';
import type { QuotationCreationLine } from './useNewQuotation';

type NewQuotationProps = { lines: QuotationCreationLine[]; customerId: number };

function RealizeButton({ lines, customerId }: NewQuotationProps) {
  const { t } = useTranslator();
  return (
    <SaveButton
      title={t('Base_Realize')}
      iconName="check-lg"
      write={() =>
        createSaleOrder({
          saleOrderLineList: lines.map(({ id, qty }) => ({ productId: id, quantity: qty })),
          customerId,
        })
      }
      leave={(navigation) => navigation.popToTop()}
    />
  );
}

type SaleQuotationCreationButtonsProps = {
  /** A product is in hand. */
  isProduct: boolean;
  productQty: number;
  isEditionMode: boolean;
  addProduct: () => void;
  lines: QuotationCreationLine[];
  customerId?: number;
};

/** One thing after the other: the product in hand, then the quotation. */
export function SaleQuotationCreationButtons({
  isProduct,
  productQty,
  isEditionMode,
  addProduct,
  lines,
  customerId,
}: SaleQuotationCreationButtonsProps) {
  const { t } = useTranslator();
  const { infoColor } = useThemeColor();
  if (customerId === undefined) return null;
  if (isProduct) {
    return (
      <Button
        title={t(isEditionMode ? 'Base_Save' : 'Base_Add')}
        iconName={isEditionMode ? 'floppy-fill' : 'plus-lg'}
        color={infoColor}
        disabled={productQty === 0}
        onPress={addProduct}
        // The number that is still being typed arrives with the press.
        onDisabledPress={addProduct}
      />
    );
  }
  if (lines.length === 0) return null;
  return <RealizeButton lines={lines} customerId={customerId} />;
}
