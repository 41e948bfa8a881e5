/*
 * Shows the name and the code under which the supplier lists the product. It takes no props: it
 * reads the entry that `useSupplierCatalog` has fetched into the store, so a screen that renders
 * it must call that hook as well.
 */
import { isEmpty, useSelector, useTranslator } from '@yav/core';
import { Icon, Text } from '@yav/ui';
import { StyleSheet, View } from 'react-native';

/** What the supplier calls the product; nothing where the catalog doesn't have it. */
export function SupplierProductInfo() {
  const { t } = useTranslator();
  const entry = useSelector((state) => state.supplierCatalog.supplierProductInfo);
  // The slice uses `{}` for having no entry, so a plain null check wouldn't be enough here.
  if (isEmpty(entry)) return null;

  // Either field can be null on an existing entry; its label then stays, with nothing after the
  // colon.
  const { productSupplierName, productSupplierCode } = entry;
  return (
    <View style={styles.row}>
      <Icon name="info-circle-fill" size={20} />
      <View style={styles.texts}>
        <Text writingType="important" fontSize={16}>
          {t('Stock_SupplierCatalog')}
        </Text>
        <Text>{`${t('Stock_Name')} : ${productSupplierName ?? ''}`}</Text>
        <Text>{`${t('Stock_Code')} : ${productSupplierCode ?? ''}`}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    width: '90%',
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginVertical: 8,
  },
  texts: { flex: 1 },
});
