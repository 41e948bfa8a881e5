import { useSelector } from '@yav/core';
import { Screen } from '@yav/ui';
import { useCallback, useMemo } from 'react';
import { LineListView } from '../moveLines/LineListView';
import { StockMove } from '../moveLines/StockMove';
import { StockMoveHeader } from '../moveLines/StockMoveHeader';
import { StockMoveLine } from '../moveLines/StockMoveLine';
import type { StockMoveLineRecord } from '../moveLines/StockMoveLineRecord';
import type { StockMoveRecord } from '../moveLines/StockMoveRecord';
import { useLineOpening } from '../moveLines/useLineOpening';
import { useCustomerLinesWithRacks } from '../moveLines/useLinesWithRacks';
import { useMoveLineStatusItems } from '../moveLines/useMoveLineStatusItems';
import { CustomerDeliveryLineRow } from './CustomerDeliveryLineRow';
import { customerDeliveryLineRoutes } from './customerDeliveryLineRoutes';
import { fetchCustomerDeliveryLines } from './customerDeliveryLineSlice';

type CustomerDeliveryLineListScreenProps = {
  route: { params: { customerDelivery: StockMoveRecord } };
};

export function CustomerDeliveryLineListScreen({ route }: CustomerDeliveryLineListScreenProps) {
  const { customerDelivery: delivery } = route.params;
  const lineState = useSelector((state) => state.customerDeliveryLine);
  const { customerDeliveryLineList } = useCustomerLinesWithRacks(delivery);
  const { openLine, openFoundLine } = useLineOpening(customerDeliveryLineRoutes, delivery);
  const statusItems = useMoveLineStatusItems();

  const filters = useMemo(() => ({ customerDeliveryId: delivery.id }), [delivery.id]);
  const getStatus = useCallback(
    (line: StockMoveLineRecord) => StockMoveLine.getStockMoveLineStatus(line, delivery),
    [delivery],
  );
  const renderLine = useCallback(
    ({ item }: { item: StockMoveLineRecord }) => (
      <CustomerDeliveryLineRow customerDelivery={delivery} line={item} onOpen={openLine} />
    ),
    [delivery, openLine],
  );

  return (
    <Screen removeSpaceOnTop>
      <LineListView<StockMoveLineRecord>
        header={
          <StockMoveHeader
            reference={delivery.stockMoveSeq}
            status={delivery.statusSelect}
            date={StockMove.getStockMoveDate(delivery.statusSelect, delivery)}
            availability={delivery.availableStatusSelect}
          />
        }
        lines={customerDeliveryLineList}
        loading={lineState.loadingCDLinesList}
        moreLoading={lineState.moreLoading}
        isListEnd={lineState.isListEnd}
        sliceFunction={fetchCustomerDeliveryLines}
        sliceFunctionData={filters}
        statusItems={statusItems}
        getStatus={getStatus}
        scanKey="trackingNumber-or-product_customer-delivery-line-list"
        onLineFound={openFoundLine}
        renderListItem={renderLine}
      />
    </Screen>
  );
}
