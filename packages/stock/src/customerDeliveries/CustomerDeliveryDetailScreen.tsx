import {
  RecordScreen,
  type ScreenProps,
  useReturnEffect,
  useStoredRecord,
  useTranslator,
} from '@yav/core';
import { NotesCard } from '@yav/ui';
import type { StockMoveRecord } from '../moveLines/StockMoveRecord';
import { CustomerDeliveryHeader } from './CustomerDeliveryHeader';
import { CustomerDeliveryMovementIndicationCard } from './CustomerDeliveryMovementIndicationCard';
import { CustomerDeliveryRealizeButton } from './CustomerDeliveryRealizeButton';
import { CustomerDeliverySearchLineContainer } from './CustomerDeliverySearchLineContainer';
import { customerDeliveryReducer } from './customerDeliverySlice';

export function CustomerDeliveryDetailScreen({
  route,
}: ScreenProps<'CustomerDeliveryDetailScreen'>) {
  const { t } = useTranslator();
  const delivery = useStoredRecord<StockMoveRecord>(
    customerDeliveryReducer.places.customerDelivery,
    route.params.customerDeliveryId,
  );
  // Its line screens add lines, search among them and may raise its version.
  useReturnEffect(delivery.refresh);

  return (
    <RecordScreen
      source={delivery}
      header={(record) => <CustomerDeliveryHeader customerDelivery={record} />}
      fixedItems={(record) => <CustomerDeliveryRealizeButton customerDelivery={record} />}
    >
      {(record) => (
        <>
          <CustomerDeliveryMovementIndicationCard customerDelivery={record} />
          <CustomerDeliverySearchLineContainer />
          <NotesCard title={t('Stock_NotesClient')} data={record.pickingOrderComments} />
          <NotesCard title={t('Stock_DeliveryCondition')} data={record.deliveryCondition} />
        </>
      )}
    </RecordScreen>
  );
}
