import { RecordScreen, type ScreenProps, useTranslator } from '@yav/core';
import { NotesCard } from '@yav/ui';
import { useOpenMove } from '../moveLines/useOpenMove';
import { CustomerDeliveryHeader } from './CustomerDeliveryHeader';
import { CustomerDeliveryMovementIndicationCard } from './CustomerDeliveryMovementIndicationCard';
import { CustomerDeliveryRealizeButton } from './CustomerDeliveryRealizeButton';
import { CustomerDeliverySearchLineContainer } from './CustomerDeliverySearchLineContainer';
import { customerDeliveryKind } from './customerDeliveryKind';

export function CustomerDeliveryDetailScreen({
  route: { params },
}: ScreenProps<'CustomerDeliveryDetailScreen'>) {
  const { t } = useTranslator();
  return (
    <RecordScreen
      source={useOpenMove(customerDeliveryKind, params.customerDeliveryId)}
      header={(delivery) => <CustomerDeliveryHeader customerDelivery={delivery} />}
      fixedItems={(delivery) => <CustomerDeliveryRealizeButton customerDelivery={delivery} />}
    >
      {(delivery) => (
        <>
          <CustomerDeliveryMovementIndicationCard customerDelivery={delivery} />
          <CustomerDeliverySearchLineContainer move={delivery} />
          <NotesCard title={t('Stock_NotesClient')} data={delivery.pickingOrderComments} />
          <NotesCard title={t('Stock_DeliveryCondition')} data={delivery.deliveryCondition} />
        </>
      )}
    </RecordScreen>
  );
}
