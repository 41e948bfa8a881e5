import { LabelledValues, type ServerRecord, useTranslator } from '@yav/core';
import { TagList, Text } from '@yav/ui';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type DropdownInvoicingProps = {
  currency?: ServerRecord | null;
  priceList?: ServerRecord | null;
  /** What is invoiced. */
  tasksInvoicing?: boolean;
  expensesInvoicing?: boolean;
  purchasesInvoicing?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function DropdownInvoicing({
  currency,
  priceList,
  tasksInvoicing,
  expensesInvoicing,
  purchasesInvoicing,
  style,
}: DropdownInvoicingProps) {
  const { t } = useTranslator();
  const tags = [
    { title: t('Project_PackagedTask'), hidden: !tasksInvoicing },
    { title: t('Project_Expenses'), hidden: !expensesInvoicing },
    { title: t('Project_Purchases'), hidden: !purchasesInvoicing },
  ];
  if (!currency && !priceList && tags.every(({ hidden }) => hidden)) {
    return <Text>{t('Project_NoRelatedInvoicing')}</Text>;
  }
  return (
    <View style={[styles.content, style]}>
      <TagList tags={tags} />
      <LabelledValues
        hasColons
        rows={[
          [
            'Project_Currency',
            currency?.symbol ? `${currency.name} (${currency.symbol})` : currency?.name,
          ],
          ['Project_PriceList', priceList?.title],
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ content: { gap: 8 } });
