import {
  AnomalyBubble,
  DateDisplay,
  StatusCard,
  useTranslator,
  useTwoDecimalFormat,
  useTypeHelpers,
  useTypes,
} from '@yav/core';
import { capitalizeFirstLetter, Icon, Text, TextUnit, useThemeColor } from '@yav/ui';
import { Pressable, StyleSheet, View } from 'react-native';
import { useCompanyCurrency } from '../shared/useCompanyCurrency';
import type { ExpenseLineRecord } from './ExpenseLineRecord';

type ExpenseLineCardProps = {
  line: ExpenseLineRecord;
  onPress?: () => void;
  onLongPress?: () => void;
};

type WayProps = Pick<ExpenseLineRecord, 'fromCity' | 'toCity'>;

const Way = ({ fromCity, toCity }: WayProps) => (
  <View style={styles.row}>
    <Text>{capitalizeFirstLetter(fromCity)}</Text>
    <Icon name="arrow-right" size={16} />
    <Text>{capitalizeFirstLetter(toCity)}</Text>
  </View>
);

/** An expense in a list: what it was for, when, and how much. */
export function ExpenseLineCard({ line, onPress, onLongPress }: ExpenseLineCardProps) {
  const { t } = useTranslator();
  const { secondaryColor } = useThemeColor();
  const { ExpenseLine } = useTypes();
  const { getItemTitle } = useTypeHelpers();
  const companyCurrency = useCompanyCurrency();
  const formatNumber = useTwoDecimalFormat();
  const { fromCity, toCity, distance, currency } = line;
  const hasWay = fromCity != null || toCity != null;

  return (
    <Pressable delayLongPress={200} onPress={onPress} onLongPress={onLongPress}>
      <StatusCard
        status={{ color: secondaryColor }}
        touchable={false}
        showArrow={false}
        upperTexts={{
          items: [
            {
              displayText: hasWay
                ? getItemTitle(ExpenseLine?.kilometricTypeSelect, line.kilometricTypeSelect)
                : line.expenseProduct?.name,
              isTitle: true,
            },
            { customComponent: <DateDisplay date={line.expenseDate} size={16} /> },
            { ...imputation, displayText: line.project?.fullName },
            { ...imputation, displayText: line.projectTask?.fullName },
            { customComponent: <Way fromCity={fromCity} toCity={toCity} />, hideIf: !hasWay },
            {
              displayText: `${formatNumber(distance)} ${t('Hr_KilometerUnit')}`,
              iconName: 'signpost-split',
              hideIf: !hasWay || distance == null,
            },
          ],
        }}
        badges={[
          {
            customComponent: (
              <TextUnit
                value={formatNumber(line.totalAmount)}
                unit={currency?.symbol ?? currency?.name ?? companyCurrency}
              />
            ),
          },
          {
            customComponent: (
              <AnomalyBubble
                objectName="expense-line"
                objectId={line.id}
                occasion={line.version}
                indicatorPosition="left"
              />
            ),
          },
        ]}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  imputation: { fontStyle: 'italic' },
});

const imputation = { hideIfNull: true, numberOfLines: 2, style: styles.imputation };
