import { useNavigation } from '@yav/core';
import { Card, Text } from '@yav/ui';
import { StyleSheet } from 'react-native';
import { LineCheckScreen } from '../moveLines/LineCheckScreen';
import type { StockMoveLineRecord } from '../moveLines/StockMoveLineRecord';
import type { StockMoveRecord } from '../moveLines/StockMoveRecord';
import type { StockProductRecord } from '../products/StockProductRecord';
import type { TrackingNumberRecord } from '../trackingNumbers/TrackingNumberRecord';
import { TrackingNumberSearchBar } from '../trackingNumbers/TrackingNumberSearchBar';
import { CustomerDeliveryLineHeader } from './CustomerDeliveryLineHeader';

type CustomerDeliverySelectTrackingScreenProps = {
  route: {
    params: {
      customerDelivery: StockMoveRecord;
      customerDeliveryLine: StockMoveLineRecord;
      product: StockProductRecord;
    };
  };
};

export function CustomerDeliverySelectTrackingScreen({
  route: { params },
}: CustomerDeliverySelectTrackingScreenProps) {
  const navigation = useNavigation();
  const { customerDelivery, customerDeliveryLine: line, product } = params;

  const openLine = (trackingNumber: TrackingNumberRecord) =>
    navigation.navigate('CustomerDeliveryLineDetailScreen', {
      customerDelivery,
      customerDeliveryLineId: line.id,
      productId: product.id,
      trackingNumber,
    });

  return (
    <LineCheckScreen<TrackingNumberRecord>
      header={<CustomerDeliveryLineHeader {...params} />}
      expectedId={line.trackingNumber?.id ?? null}
      errorText="Stock_ErrorTrackingNumber"
      onChecked={openLine}
      renderPicker={(handlePick) => (
        <>
          <Card style={styles.product}>
            <Text writingType="title">{product.name}</Text>
          </Card>
          <TrackingNumberSearchBar
            product={product}
            scanKey="tracking_customer-delivery-select"
            isFocus
            changeScreenAfter
            onChange={handlePick}
          />
        </>
      )}
    />
  );
}

const styles = StyleSheet.create({
  product: { width: '90%', alignSelf: 'center', marginBottom: 16 },
});
