import { MoveHeader } from '../moveLines/MoveHeader';
import type { StockMoveLineRecord } from '../moveLines/StockMoveLineRecord';
import type { StockMoveRecord } from '../moveLines/StockMoveRecord';
import { TrackingNumberCheckScreen } from '../moveLines/TrackingNumberCheckScreen';
import type { StockProductRecord } from '../products/StockProductRecord';
import { customerDeliveryKind } from './customerDeliveryKind';

type CustomerDeliverySelectTrackingScreenProps = {
  route: {
    params: {
      customerDelivery: StockMoveRecord;
      customerDeliveryLine: StockMoveLineRecord;
      product: StockProductRecord;
    };
  };
};

export const CustomerDeliverySelectTrackingScreen = ({
  route: { params },
}: CustomerDeliverySelectTrackingScreenProps) => (
  <TrackingNumberCheckScreen
    routes={customerDeliveryKind}
    params={params}
    productName={params.product.name}
    header={
      <MoveHeader
        move={params.customerDelivery}
        line={params.customerDeliveryLine}
        isStockChecked
      />
    }
  />
);
