import { useTranslator } from '@yav/core';
import { QuantityCard, Text } from '@yav/ui';

type SaleQuotationCreationQuantityCardProps = {
  productName?: string | null;
  productQty: number;
  setProductQty: (qty: number) => void;
  cancelProduct: () => void;
};

export function SaleQuotationCreationQuantityCard({
  productName,
  productQty,
  setProductQty,
  cancelProduct,
}: SaleQuotationCreationQuantityCardProps) {
  const { t } = useTranslator();
  return (
    <QuantityCard
      labelQty={t('Sale_Quantity')}
      defaultValue={productQty}
      onValueChange={setProductQty}
      editable
      isBigButton
      actionQty
      iconName="x-lg"
      onPressActionQty={cancelProduct}
      translator={t}
    >
      <Text fontSize={16}>{productName}</Text>
    </QuantityCard>
  );
}
