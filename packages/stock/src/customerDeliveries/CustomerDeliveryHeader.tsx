import { useTranslator } from '@yav/core';
import { Badge, LabelText, useThemeColor } from '@yav/ui';
import { StyleSheet, View } from 'react-native';
import { MoveHeader } from '../moveLines/MoveHeader';
import type { StockMoveRecord } from '../moveLines/StockMoveRecord';

export function CustomerDeliveryHeader({
  customerDelivery: delivery,
}: {
  customerDelivery: StockMoveRecord;
}) {
  const { t } = useTranslator();
  const { errorColor } = useThemeColor();
  const client = delivery.partner?.fullName;

  return (
    <>
      <MoveHeader move={delivery} />
      <View style={styles.row}>
        <View style={styles.texts}>
          {client ? <LabelText iconName="person-fill" size={16} title={client} /> : null}
          {delivery.origin ? (
            <LabelText iconName="tag-fill" size={16} title={delivery.origin} />
          ) : null}
        </View>
        {delivery.isIspmRequired && <Badge color={errorColor} title={t('Stock_StandardISPM')} />}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    width: '90%',
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
  },
  texts: { flexShrink: 1, gap: 2 },
});
