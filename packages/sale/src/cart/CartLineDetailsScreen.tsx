import {
  EntryScreen,
  RecordScreen,
  type ScreenProps,
  useDispatch,
  useEnteredValue,
  useStoredRecord,
  useTranslator,
} from '@yav/core';
import { QuantityCard } from '@yav/ui';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { ProductSearchBar } from '../products/ProductSearchBar';
import type { SaleProductRecord } from '../products/SaleProductRecord';
import { CartLineActionCard } from './CartLineActionCard';
import { CartLinePriceDetails } from './CartLinePriceDetails';
import { CartLineValidationButton } from './CartLineValidationButton';
import type { CartLineRecord } from './CartRecord';
import { cartLineReducer } from './cartLineSlice';

type LineQuantityProps = {
  qty: number;
  onChange: (qty: number) => void;
  cartLine: Pick<CartLineRecord, 'product' | 'unit'>;
};

function LineQuantity({ qty, onChange, cartLine }: LineQuantityProps) {
  const { t } = useTranslator();
  return (
    <>
      <QuantityCard
        labelQty={t('Sale_Quantity')}
        style={styles.quantity}
        defaultValue={qty}
        onValueChange={onChange}
        editable
        isBigButton
        translator={t}
      />
      <CartLinePriceDetails qty={qty} cartLine={cartLine} />
    </>
  );
}

function OpenCartLine({ cartLineId }: { cartLineId: number }) {
  const source = useStoredRecord<CartLineRecord>(cartLineReducer.places.cartLine, cartLineId);
  const [qty, setQty] = useEnteredValue(cartLineId, Number(source.record?.qty ?? 0));
  return (
    <RecordScreen
      source={source}
      fixedItems={() => <CartLineValidationButton isCreation={false} newQty={qty} />}
    >
      {(cartLine) => (
        <>
          <CartLineActionCard cartLine={cartLine} hideIncrement hideDelete hideBadgeInformation />
          <LineQuantity qty={qty} onChange={setQty} cartLine={cartLine} />
        </>
      )}
    </RecordScreen>
  );
}

function NewCartLine() {
  const dispatch = useDispatch();
  const [product, setProduct] = useState<SaleProductRecord | null>(null);
  const [qty, setQty] = useState(0);
  useEffect(() => {
    dispatch(cartLineReducer.actions.closeLine());
  }, [dispatch]);

  return (
    <EntryScreen
      isFilled={qty > 0}
      buttons={<CartLineValidationButton isCreation newQty={qty} productId={product?.id} />}
    >
      <ProductSearchBar defaultValue={product} onChange={setProduct} isScrollViewContainer />
      {product && (
        <LineQuantity
          qty={qty}
          onChange={setQty}
          cartLine={{ product, unit: product.salesUnit ?? product.unit }}
        />
      )}
    </EntryScreen>
  );
}

/** A line of the cart, or a new one. */
export function CartLineDetailsScreen({ route: { params } }: ScreenProps<'CartLineDetailsScreen'>) {
  const cartLineId = params?.cartLineId;
  return cartLineId === undefined ? <NewCartLine /> : <OpenCartLine cartLineId={cartLineId} />;
}

const styles = StyleSheet.create({
  quantity: { width: '92%', marginVertical: 4 },
});
