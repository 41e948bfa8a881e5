import { ShownRecordsView, useStoredRecord } from '@yav/core';
import { SingleSelectScrollList, Text } from '@yav/ui';
import { StyleSheet, View } from 'react-native';
import { productReducer, type VariantConfigRecord } from '../products/productSlice';
import type { VariantSelection, VariantSlot, VariantValue } from '../products/SaleProductRecord';
import { VARIANT_SLOTS } from '../products/variantSlots';

type VariantSlotsProps = {
  variantConfigId?: number;
  selection: VariantSelection;
  onChoose: (slot: VariantSlot, value: VariantValue) => void;
};

const ValueName = ({ item }: { item: VariantValue }) => <Text>{item.name}</Text>;

/** The attributes of a product's variants, each with its values. */
export function VariantSlots({ variantConfigId, selection, onChoose }: VariantSlotsProps) {
  const { record: configuration, ...source } = useStoredRecord<VariantConfigRecord>(
    productReducer.places.productVariantConfig,
    variantConfigId,
  );
  const slots = VARIANT_SLOTS.map((slot) => ({
    name: `productVariantValue${slot}` as const,
    attribute: configuration?.[`productVariantAttr${slot}`],
    values: configuration?.[`productVariantValue${slot}Set`] ?? [],
  })).filter(({ attribute, values }) => attribute != null && values.length > 0);

  return (
    <ShownRecordsView source={{ ...source, rows: slots }}>
      {(shownSlots) =>
        shownSlots.map(({ name, attribute, values }) => (
          <View key={name} style={styles.slot}>
            <Text writingType="important">{attribute?.name}</Text>
            <SingleSelectScrollList<VariantValue>
              data={values}
              // All are there: nothing needs to be said below them.
              isListEnd={false}
              renderItem={ValueName}
              defaultSelected={selection[name]}
              onChange={(value) => onChoose(name, value)}
            />
          </View>
        ))
      }
    </ShownRecordsView>
  );
}

const styles = StyleSheet.create({ slot: { width: '100%', flexShrink: 1, minHeight: 70 } });
