/*
 * Lets the user type the done quantity of a line and shows the asked quantity with a badge for
 * complete or incomplete. The typed value belongs to the caller, which gets each change through
 * setQuantity. The badge compares the quantities of the line record, so it doesn't follow the
 * typing until that record changes.
 */
import { type TextKey, useQuantityFormat, useTranslator, useTypes } from '@yav/core';
import { Badge, QuantityCard, Text, useThemeColor } from '@yav/ui';
import { StyleSheet, View } from 'react-native';
import type { StockMoveLineRecord } from './StockMoveLineRecord';
import type { StockMoveRecord } from './StockMoveRecord';

type MoveLineQuantityCardProps = {
  /** Picked, received. */
  label: TextKey;
  move: StockMoveRecord;
  /** Absent while the line is being created. */
  line?: StockMoveLineRecord | null;
  /**
   * Used when the line has no unit name, as while it is being created.
   */
  unitName?: string;
  quantity: number;
  setQuantity: (quantity: number) => void;
  readonly?: boolean;
};

/** Where the done quantity of a line is typed, under what was asked for. */
export function MoveLineQuantityCard({
  label,
  move,
  line,
  unitName = '',
  quantity,
  setQuantity,
  readonly = false,
}: MoveLineQuantityCardProps) {
  const { t } = useTranslator();
  const { cautionColor, successColor } = useThemeColor();
  const formatQuantity = useQuantityFormat();
  // A realized move locks the field even if readonly is false.
  const isRealized = move.statusSelect === useTypes().StockMove?.statusSelect.Realized;
  // Compared as numbers, since quantities can be texts: '4.00' and 4 are equal. Any difference
  // counts as incomplete, whether less or more was done.
  const isComplete = Number(line?.qty) === Number(line?.realQty);

  return (
    <QuantityCard
      labelQty={t(label)}
      defaultValue={quantity}
      onValueChange={setQuantity}
      editable={!readonly && !isRealized}
      isBigButton
      translator={t}
    >
      <View style={styles.row}>
        <Text fontSize={16}>
          {`${t('Stock_AskedQty')} : ${formatQuantity(line?.qty)} ${line?.unit?.name ?? unitName}`}
        </Text>
        {line && (
          <Badge
            color={isComplete ? successColor : cautionColor}
            title={t(isComplete ? 'Stock_Status_Complete' : 'Stock_Status_Incomplete')}
          />
        )}
      </View>
    </QuantityCard>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
  },
});
