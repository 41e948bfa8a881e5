import { RecordScreen, type ScreenProps } from '@yav/core';
import { useOpenMove } from '../moveLines/useOpenMove';
import { SupplierArrivalButtons } from './SupplierArrivalButtons';
import { SupplierArrivalHeader } from './SupplierArrivalHeader';
import { SupplierArrivalMovementIndicationCard } from './SupplierArrivalMovementIndicationCard';
import { SupplierArrivalSearchLineContainer } from './SupplierArrivalSearchLineContainer';
import { supplierArrivalKind } from './supplierArrivalKind';

export function SupplierArrivalDetailsScreen({
  route: { params },
}: ScreenProps<'SupplierArrivalDetailsScreen'>) {
  return (
    <RecordScreen
      source={useOpenMove(supplierArrivalKind, params.supplierArrivalId)}
      header={(arrival) => <SupplierArrivalHeader supplierArrival={arrival} />}
      fixedItems={(arrival) => <SupplierArrivalButtons supplierArrival={arrival} />}
    >
      {(arrival) => (
        <>
          <SupplierArrivalMovementIndicationCard supplierArrival={arrival} />
          <SupplierArrivalSearchLineContainer move={arrival} />
        </>
      )}
    </RecordScreen>
  );
}
