import { useDispatch } from '@yav/core';
import type { StyleProp, ViewStyle } from 'react-native';
import { ProductTrackingNumberSelect } from '../products/ProductTrackingNumberSelect';
import type { StockProductRecord } from '../products/StockProductRecord';
import type { TrackingNumberRecord } from '../trackingNumbers/TrackingNumberRecord';
import type { StockCorrectionRecord } from './StockCorrectionRecord';
import { addTrackingNumberStockCorrection } from './stockCorrectionSlice';

type StockCorrectionTrackingNumberSelectProps = {
  product?: StockProductRecord;
  /** Gets the number at once; absent while the correction is being created. */
  stockCorrection?: StockCorrectionRecord;
  visible?: boolean;
  /** Gets the number where there is no correction yet. */
  handleTrackingSelect?: (trackingNumber: TrackingNumberRecord) => void;
  style?: StyleProp<ViewStyle>;
};

export function StockCorrectionTrackingNumberSelect({
  product,
  stockCorrection,
  visible = false,
  handleTrackingSelect,
  style,
}: StockCorrectionTrackingNumberSelectProps) {
  const dispatch = useDispatch();
  const addToCorrection = (
    { id, version }: StockCorrectionRecord,
    trackingNumber: TrackingNumberRecord,
  ) =>
    dispatch(
      addTrackingNumberStockCorrection({
        stockCorrectionId: id,
        stockCorrectionVersion: version,
        trackingNumber,
      }),
    );
  return (
    <ProductTrackingNumberSelect
      product={product}
      visible={visible}
      trackingScanKey="tracking-number_stock-correction_select"
      onAddTrackingNumber={(trackingNumber) =>
        stockCorrection
          ? addToCorrection(stockCorrection, trackingNumber)
          : handleTrackingSelect?.(trackingNumber)
      }
      style={style}
    />
  );
}
