import { MoveHeader } from '../moveLines/MoveHeader';
import { ProductCheckScreen } from '../moveLines/ProductCheckScreen';
import type { StockMoveLineRecord } from '../moveLines/StockMoveLineRecord';
import type { StockMoveRecord } from '../moveLines/StockMoveRecord';
import { customerDeliveryKind } from './customerDeliveryKind';

type CustomerDeliverySelectProductScreenProps = {
  route: {
    params: { customerDelivery: StockMoveRecord; customerDeliveryLine: StockMoveLineRecord };
  };
};

export const CustomerDeliverySelectProductScreen = ({
  route: { params },
}: CustomerDeliverySelectProductScreenProps) => (
  <ProductCheckScreen
    routes={customerDeliveryKind}
    params={params}
    header={
      <MoveHeader
        move={params.customerDelivery}
        line={params.customerDeliveryLine}
        isStockChecked
      />
    }
  />
);
