/*
 * Shows the product's units as a row of small cards, one for each use that applies to it. The
 * stock card is there whenever a unit is set; the other two depend on the sellable and purchasable
 * flags.
 */
import { useTranslator } from '@yav/core';
import { StyleSheet, View } from 'react-native';
import { SmallPropertyCard } from '../cards/SmallPropertyCard';
import type { StockProductRecord } from './StockProductRecord';

/** The units in which a product is stored, sold and bought. */
export function ProductUnitInformations({ product }: { product: StockProductRecord }) {
  const { t } = useTranslator();
  const { unit, sellable, salesUnit, purchasable, purchasesUnit } = product;
  if (!unit) return null;

  // Sales and purchases fall back to the stock unit: with the unit "Piece", no `salesUnit`,
  // `sellable` true and `purchasable` false, the stock and sale cards both say "Piece" and there
  // is no purchase card.
  const units = [
    { title: 'Stock_Stock', name: unit.name, isUsed: true },
    { title: 'Sale_Sale', name: (salesUnit ?? unit).name, isUsed: sellable },
    { title: 'Purchase_Purchase', name: (purchasesUnit ?? unit).name, isUsed: purchasable },
  ] as const;
  return (
    <View style={styles.row}>
      {units.map(
        ({ title, name, isUsed }) =>
          isUsed && (
            <SmallPropertyCard
              key={title}
              title={t(title)}
              value={name}
              formatValueToNumber={false}
              style={styles.unit}
            />
          ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    width: '90%',
    alignSelf: 'center',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: 8,
  },
  unit: { flexGrow: 1, minWidth: '28%' },
});
