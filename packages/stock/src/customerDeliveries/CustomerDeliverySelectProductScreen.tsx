import { useNavigation } from '@yav/core';
import { LineCheckScreen } from '../moveLines/LineCheckScreen';
import type { StockMoveLineRecord } from '../moveLines/StockMoveLineRecord';
import type { StockMoveRecord } from '../moveLines/StockMoveRecord';
import { ProductSearchBar } from '../products/ProductSearchBar';
import type { StockProductRecord } from '../products/StockProductRecord';
import { isTracked } from '../utils/isTrackingNumberMissing';
import { CustomerDeliveryLineHeader } from './CustomerDeliveryLineHeader';

type CustomerDeliverySelectProductScreenProps = {
  route: {
    params: { customerDelivery: StockMoveRecord; customerDeliveryLine: StockMoveLineRecord };
  };
};

export function CustomerDeliverySelectProductScreen({
  route: { params },
}: CustomerDeliverySelectProductScreenProps) {
  const navigation = useNavigation();
  const { customerDelivery, customerDeliveryLine: line } = params;

  const openLine = (product: StockProductRecord) => {
    if (isTracked(product)) {
      navigation.navigate('CustomerDeliverySelectTrackingScreen', { ...params, product });
    } else {
      navigation.navigate('CustomerDeliveryLineDetailScreen', {
        customerDelivery,
        customerDeliveryLineId: line.id,
        productId: product.id,
      });
    }
  };

  return (
    <LineCheckScreen<StockProductRecord>
      header={<CustomerDeliveryLineHeader {...params} />}
      expectedId={line.product?.id}
      errorText="Stock_ErrorProduct"
      onChecked={openLine}
      renderPicker={(handlePick) => (
        <ProductSearchBar
          scanKey="product_customer-delivery-select"
          isFocus
          changeScreenAfter
          onChange={handlePick}
        />
      )}
    />
  );
}
