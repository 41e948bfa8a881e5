/*
 * Shows the first operations of an order, with a way to each one and to the full list. The rows
 * come from the `operationOrderList` place, asked for by the order's id. A tap on a row opens that
 * operation by its id alone, while the full list gets the whole order.
 */
import { useFirstRows, useNavigation, useTranslator } from '@yav/core';
import { ViewAllContainer } from '@yav/ui';
import { StyleSheet } from 'react-native';
import { OperationOrderRow } from '../operations/OperationOrderCard';
import type { OperationOrderRecord } from '../operations/OperationOrderRecord';
import { operationOrderReducer } from '../operations/operationOrderSlice';
import type { ManufOrderRecord } from '../orders/ManufOrderRecord';

/** The first steps of an order, and the way to all of them. */
export function OrderOperations({ order }: { order: ManufOrderRecord }) {
  const { t } = useTranslator();
  const { navigate } = useNavigation();
  const { rows } = useFirstRows<OperationOrderRecord>(
    operationOrderReducer.places.operationOrderList,
    { manufOrderId: order.id },
    order,
  );
  // With no rows the whole block is left out, so no empty container stands between the cards
  // around it.
  if (rows.length === 0) return null;
  return (
    <ViewAllContainer
      data={rows}
      renderFirstTwoItems={(operation) => (
        <OperationOrderRow
          record={operation}
          onOpen={({ id }) => navigate('OperationOrderDetailsScreen', { operationOrderId: id })}
          style={styles.card}
        />
      )}
      onViewPress={() => navigate('ManufacturingOrderOperationListScreen', { manufOrder: order })}
      translator={t}
    />
  );
}

const styles = StyleSheet.create({ card: { marginHorizontal: 0, marginVertical: 4 } });
