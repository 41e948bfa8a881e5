/*
 * Binds the shared tracking number search to the produced kind and adds a hint, which lands
 * between the product's card and the search bar. The screen for consumed products has no such
 * hint.
 */
import { type ScreenProps, useTranslator } from '@yav/core';
import { Text } from '@yav/ui';
import { StyleSheet } from 'react-native';
import { PRODUCED } from './ProductKind';
import { SelectLineTracking } from './SelectLineTracking';

export function ProducedProductSelectTrackingScreen({
  route: { params },
}: ScreenProps<'ProducedProductSelectTrackingScreen'>) {
  const { t } = useTranslator();
  return (
    <SelectLineTracking kind={PRODUCED} manufOrder={params.manufOrder} product={params.product}>
      <Text style={styles.hint}>{t('Stock_AddTrackingNumber')}</Text>
    </SelectLineTracking>
  );
}

const styles = StyleSheet.create({
  hint: { width: '90%', alignSelf: 'center', textAlign: 'right', marginVertical: 4 },
});
