import { type Decimal, useQuantityFormat, useTranslator } from '@yav/core';
import { ObjectCard } from '@yav/ui';
import type { StyleProp, ViewStyle } from 'react-native';

type WasteProductCardProps = {
  productName?: string;
  wasteQty?: Decimal;
  unitName?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

export function WasteProductCard({
  productName,
  wasteQty,
  unitName = '',
  ...card
}: WasteProductCardProps) {
  const { t } = useTranslator();
  const formatQuantity = useQuantityFormat();
  return (
    <ObjectCard
      {...card}
      upperTexts={{
        items: [
          { displayText: productName, isTitle: true },
          {
            indicatorText: `${t('Manufacturing_WasteQty')}:`,
            displayText: `${formatQuantity(wasteQty)} ${unitName}`,
          },
        ],
      }}
    />
  );
}
