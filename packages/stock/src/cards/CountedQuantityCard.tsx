import { type TextKey, useTranslator } from '@yav/core';
import { QuantityCard, Text } from '@yav/ui';

type CountedQuantityCardProps = {
  label: TextKey;
  /** What the database holds, with its unit. */
  databaseText: string;
  quantity: number | null;
  setQuantity: (quantity: number) => void;
  onTyping?: () => void;
  editable: boolean;
};

/** Where a user types what they have counted, under what the database holds. */
export function CountedQuantityCard({
  label,
  databaseText,
  quantity,
  setQuantity,
  onTyping,
  editable,
}: CountedQuantityCardProps) {
  const { t } = useTranslator();
  return (
    <QuantityCard
      labelQty={t(label)}
      defaultValue={quantity}
      onValueChange={setQuantity}
      onTyping={onTyping}
      editable={editable}
      isBigButton
      translator={t}
    >
      <Text fontSize={16}>{`${t('Stock_DatabaseQty')} : ${databaseText}`}</Text>
    </QuantityCard>
  );
}
