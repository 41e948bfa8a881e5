/*
 * Shows the summary of an order and, if a title is given, a row below it that names what the
 * screen lists. The details screen passes only the order, while the list screens add a title. The
 * add button sits inside the title row, so `onAdd` has no effect without `title`.
 */
import { type TextKey, useTranslator } from '@yav/core';
import { CircleButton, Text } from '@yav/ui';
import { StyleSheet, View } from 'react-native';
import { ManufacturingOrderHeader } from './ManufacturingOrderHeader';
import type { ManufOrderRecord } from './ManufOrderRecord';

type OrderBandProps = {
  order: ManufOrderRecord;
  /** What of the order the screen lists. */
  title?: TextKey;
  /** Something can be added to that list. */
  onAdd?: () => void;
};

/** On top of every screen that belongs to one order. */
export function OrderBand({ order, title, onAdd }: OrderBandProps) {
  const { t } = useTranslator();
  return (
    <>
      <ManufacturingOrderHeader
        reference={order.manufOrderSeq}
        status={order.statusSelect}
        priority={order.prioritySelect}
        parentMO={order.parentMO}
      />
      {title && (
        <View style={styles.row}>
          <Text writingType="title" style={styles.title}>
            {t(title)}
          </Text>
          {onAdd && (
            <CircleButton iconName="plus-lg" accessibilityLabel={t('Base_Add')} onPress={onAdd} />
          )}
        </View>
      )}
    </>
  );
}

/**
 * The title takes all the free width and so pushes the add button to the end of the row.
 */
const styles = StyleSheet.create({
  row: {
    width: '90%',
    minHeight: 40,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
  },
  title: { flex: 1 },
});
