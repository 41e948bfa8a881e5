/*
 * Shows the details of one product, which it reads by the id in the route's parameters.
 * `RecordScreen` gets the source of that read and hands the product to two render functions, one
 * for the fixed variants button and one for the scrolled content. The company and stock location
 * from the parameters aren't used for the read; they only travel on to the list of variants.
 */
import {
  RecordScreen,
  type ScreenProps,
  useContextRegister,
  useNavigation,
  useTranslator,
} from '@yav/core';
import { HorizontalRule, NotesCard } from '@yav/ui';
import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { MODEL } from '../models/MODEL';
import { ProductCharacteristics } from './ProductCharacteristics';
import { ProductPackingInformations } from './ProductPackingInformations';
import { ProductUnitInformations } from './ProductUnitInformations';
import { ProductVariantButton } from './ProductVariantButton';
import { useProductFromId } from './useProductFromId';

export function ProductDetailsScreen({ route: { params } }: ScreenProps<'ProductDetailsScreen'>) {
  const { t } = useTranslator();
  const navigation = useNavigation();
  // Only the id is taken from the parameters. Callers may pass a whole record here, but what is
  // shown comes from the read.
  const { id } = params.product;
  const source = useProductFromId(id);
  // The memo gives the registered context the same identity until the id changes; a literal in its
  // place would be a new object at each render.
  useContextRegister(useMemo(() => ({ models: [{ model: MODEL.Product, id }] }), [id]));

  return (
    <RecordScreen
      source={source}
      fixedItems={(product) => (
        <ProductVariantButton
          product={product}
          companyID={params.companyID}
          stockLocationId={params.stockLocationId}
        />
      )}
    >
      {(product) => (
        <>
          <ProductCharacteristics
            name={product.name}
            code={product.code}
            picture={product.picture}
            onPressImage={() => navigation.navigate('ProductImageScreen', { product })}
            category={product.productCategory?.name}
            procurMethod={product.procurementMethodSelect}
            prototype={product.isPrototype}
            unrenewed={product.isUnrenewed}
          />
          <HorizontalRule style={styles.rule} />
          <ProductUnitInformations product={product} />
          <ProductPackingInformations product={product} />
          <NotesCard title={t('Base_Description')} data={product.description} />
        </>
      )}
    </RecordScreen>
  );
}

const styles = StyleSheet.create({
  rule: { width: 280, alignSelf: 'center', marginVertical: 16 },
});
