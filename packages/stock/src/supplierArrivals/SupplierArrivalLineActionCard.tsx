import { useDispatch, useSaveOnce, useSelector, useTranslator, useTypes } from '@yav/core';
import { ActionCard } from '@yav/ui';
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { getShownQty } from '../moveLines/getShownQty';
import type { StockMoveLineRecord } from '../moveLines/StockMoveLineRecord';
import type { StockMoveRecord } from '../moveLines/StockMoveRecord';
import { SupplierArrivalLineCard } from './SupplierArrivalLineCard';
import { splitSupplierArrivalLine } from './supplierArrivalLineSlice';

type SupplierArrivalLineActionCardProps = {
  /** The open one if absent. */
  supplierArrival?: StockMoveRecord;
  supplierArrivalLine: StockMoveLineRecord;
  handleShowLine: (line: StockMoveLineRecord) => void;
  style?: StyleProp<ViewStyle>;
  styleCard?: StyleProp<ViewStyle>;
};

const NO_ARRIVAL: StockMoveRecord = { id: 0 };

/** A line of an arrival; what is missing of one that came short can get a line of its own. */
export function SupplierArrivalLineActionCard({
  supplierArrival,
  supplierArrivalLine: line,
  handleShowLine,
  style,
  styleCard,
}: SupplierArrivalLineActionCardProps) {
  const { t } = useTranslator();
  const dispatch = useDispatch();
  const statusSelect = useTypes().StockMove?.statusSelect;
  const openArrival = useSelector((state) => state.supplierArrival.supplierArrival);
  const arrival = supplierArrival ?? openArrival ?? NO_ARRIVAL;
  const { id, version, product, toStockLocation, qty, trackingNumber, locker } = line;
  // Until the lines are read again, this one would be split as it was.
  const [splitVersion, setSplitVersion] = useState<number>();
  const { save: split, isSaving } = useSaveOnce(
    () => dispatch(splitSupplierArrivalLine({ id, version, supplierArrivalId: arrival.id })),
    () => setSplitVersion(version),
  );

  const doneQty = getShownQty(line, arrival);
  const isShort = doneQty > 0 && doneQty < Number(qty);
  const isOpen = arrival.statusSelect != null && arrival.statusSelect <= statusSelect?.Planned;
  return (
    <ActionCard
      translator={t}
      style={style}
      actionList={[
        {
          iconName: 'diagram-2-fill',
          helper: t('Stock_Split'),
          hidden: !isOpen || !isShort,
          isWrite: true,
          disabled: isSaving || (version !== undefined && version === splitVersion),
          onPress: () => split(),
        },
      ]}
    >
      <SupplierArrivalLineCard
        productName={product?.fullName}
        stockLocationName={toStockLocation?.name}
        deliveredQty={doneQty}
        askedQty={qty}
        trackingNumber={trackingNumber}
        locker={locker}
        onPress={() => handleShowLine(line)}
        style={styleCard}
      />
    </ActionCard>
  );
}
