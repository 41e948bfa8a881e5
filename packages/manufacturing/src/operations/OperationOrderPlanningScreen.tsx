/*
 * Shows the planned operations in an agenda that asks for its data by date. Each request goes
 * through `fetchPlannedOperationOrder`, and the slice merges the answer into the operations it
 * holds, so moving to another month adds to the list instead of replacing it. The list is turned
 * into agenda items here, and the cards are drawn from the `data` of these items.
 */
import {
  type AgendaDayItem,
  PlanningView,
  useDispatch,
  useNavigation,
  useReadFailure,
  useSelector,
  useTypeHelpers,
  useTypes,
} from '@yav/core';
import { ObjectCard, Screen } from '@yav/ui';
import { useCallback, useMemo } from 'react';
import { fetchPlannedOperationOrder } from './operationOrderSlice';

/** What is to be done in the workshop, day by day. */
export function OperationOrderPlanningScreen() {
  const dispatch = useDispatch();
  const { navigate } = useNavigation();
  const statuses = useTypes().OperationOrder?.statusSelect;
  const { getItemColor } = useTypeHelpers();
  const { plannedOperationOrderList: operations, loading } = useSelector(
    (state) => state.operationOrder,
  );

  // All that a card shows travels in `data`, even the colour of its border. The drawing functions
  // therefore need neither records nor statuses and stay the same when these change.
  const items = useMemo(
    () =>
      operations.map((operation) => ({
        id: operation.id,
        startDate: operation.plannedStartDateT,
        endDate: operation.plannedEndDateT,
        data: {
          id: operation.id,
          name: operation.operationName,
          ref: operation.manufOrder?.manufOrderSeq,
          workCenter: operation.workCenter?.name,
          border: getItemColor(statuses, operation.statusSelect)?.background,
        },
      })),
    [operations, statuses, getItemColor],
  );
  const renderings = useMemo(() => {
    // An item without an id in its data could open no details, so nothing is drawn for it.
    // `isWhole` is false for full-day items, whose cards leave out the operation's name.
    const drawOperation = ({ data }: AgendaDayItem, isWhole: boolean) =>
      data?.id == null ? null : (
        <ObjectCard
          style={{ borderLeftWidth: 7, borderLeftColor: data.border }}
          onPress={() => navigate('OperationOrderDetailsScreen', { operationOrderId: data.id })}
          upperTexts={{
            items: [
              { displayText: data.ref, isTitle: true },
              { displayText: data.name, hideIf: !isWhole, numberOfLines: 2 },
              { iconName: 'pallet', displayText: data.workCenter, hideIf: !data.workCenter },
            ],
          }}
        />
      );
    return {
      renderItem: (item: AgendaDayItem) => drawOperation(item, true),
      renderFullDayItem: (item: AgendaDayItem) => drawOperation(item, false),
    };
  }, [navigate]);
  const { hasFailed, follow } = useReadFailure();
  // The promise is dropped with `void` because `follow` watches it, and a failure reaches the
  // agenda as `hasFailed`. The callback is kept between renders, so the agenda is not handed a new
  // function each time.
  const fetchMonth = useCallback(
    (date: Date) => void follow(dispatch(fetchPlannedOperationOrder(date))),
    [dispatch, follow],
  );

  return (
    <Screen removeSpaceOnTop>
      <PlanningView
        {...renderings}
        itemList={items}
        fetchbyMonth={fetchMonth}
        loading={loading}
        hasFailed={hasFailed}
      />
    </Screen>
  );
}
