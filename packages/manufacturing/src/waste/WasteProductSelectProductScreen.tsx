import { type ScreenProps, useNavigation } from '@yav/core';
import { SelectProduct } from '../products/SelectProduct';

export function WasteProductSelectProductScreen({
  route: {
    params: { manufOrder },
  },
}: ScreenProps<'WasteProductSelectProductScreen'>) {
  const { navigate } = useNavigation();
  return (
    <SelectProduct
      manufOrder={manufOrder}
      scanKey="product_manufacturing-order-waste-product-select"
      onSelect={(product) =>
        navigate('WasteProductDetailsScreen', { manufOrderId: manufOrder.id, product })
      }
    />
  );
}
