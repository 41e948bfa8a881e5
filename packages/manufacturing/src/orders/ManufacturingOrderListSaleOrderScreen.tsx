/*
 * Lists the sale orders of one order without asking the server, as they come with the order in the
 * route. That is why the list is marked as ended and its refresh is disabled. `splitSaleOrderRef`
 * divides each full name into a reference and a client.
 */
import { type ScreenProps, type ServerRecord, useTranslator } from '@yav/core';
import { HeaderContainer, ObjectCard, Screen, ScrollList } from '@yav/ui';
import { OrderBand } from './OrderBand';
import { splitSaleOrderRef } from './splitSaleOrderRef';

function SaleOrderCard({ item: { fullName } }: { item: ServerRecord }) {
  // Either part may be null, and `hideIfNull` then leaves out its line.
  const { ref, client } = splitSaleOrderRef(fullName);
  return (
    <ObjectCard
      touchable={false}
      showArrow={false}
      upperTexts={{
        items: [
          { iconName: 'tag-fill', displayText: ref, hideIfNull: true },
          { iconName: 'person-fill', displayText: client, hideIfNull: true },
        ],
      }}
    />
  );
}

/**
 * Kept outside the component so that the list gets the same function on each render.
 */
const renderSaleOrder = (row: { item: ServerRecord }) => <SaleOrderCard {...row} />;

/** The sale orders that a manufacturing order serves. */
export function ManufacturingOrderListSaleOrderScreen({
  route: {
    params: { manufOrder },
  },
}: ScreenProps<'ManufacturingOrderListSaleOrderScreen'>) {
  const { t } = useTranslator();
  return (
    <Screen removeSpaceOnTop>
      <HeaderContainer
        expandableFilter={false}
        fixedItems={<OrderBand order={manufOrder} title="Manufacturing_RefClient" />}
      />
      <ScrollList
        data={manufOrder.saleOrderSet}
        renderItem={renderSaleOrder}
        isListEnd
        disabledRefresh
        translator={t}
      />
    </Screen>
  );
}
