import {
  RecordScreen,
  useDispatch,
  useReturnEffect,
  useRouteRecord,
  useSelector,
  useTranslator,
} from '@yav/core';
import { NotesCard } from '@yav/ui';
import { useCallback } from 'react';
import type { StockMoveRecord } from '../moveLines/StockMoveRecord';
import { CustomerDeliveryHeader } from './CustomerDeliveryHeader';
import { CustomerDeliveryMovementIndicationCard } from './CustomerDeliveryMovementIndicationCard';
import { CustomerDeliveryRealizeButton } from './CustomerDeliveryRealizeButton';
import { CustomerDeliverySearchLineContainer } from './CustomerDeliverySearchLineContainer';
import { fetchCustomerDelivery } from './customerDeliverySlice';

type CustomerDeliveryDetailScreenProps = { route: { params: { customerDeliveryId: number } } };

export function CustomerDeliveryDetailScreen({ route }: CustomerDeliveryDetailScreenProps) {
  const { t } = useTranslator();
  const dispatch = useDispatch();
  const { customerDelivery, loading } = useSelector((state) => state.customerDelivery);
  const fetchDelivery = useCallback(
    (customerDeliveryId: number) => dispatch(fetchCustomerDelivery({ customerDeliveryId })),
    [dispatch],
  );
  const delivery = useRouteRecord<StockMoveRecord>(
    route.params.customerDeliveryId,
    customerDelivery,
    fetchDelivery,
  );
  // Its line screens add lines, search among them and may raise its version.
  useReturnEffect(delivery.refresh);

  return (
    <RecordScreen
      source={delivery}
      isRefreshing={loading}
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
