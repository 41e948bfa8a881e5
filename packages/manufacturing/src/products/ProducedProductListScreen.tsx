/*
 * Supplies the shared product list with what the produced kind needs: the card for a line, the way
 * to open it, a product filter and chips for the planned and realized states. It also registers a
 * header action that leads to the waste products of the order.
 */
import {
  type RecordCardProps,
  type RecordListTable,
  rowChipsFilter,
  type ScreenProps,
  useHeaderAction,
  useNavigation,
  useSelector,
  useTranslator,
} from '@yav/core';
import { useThemeColor } from '@yav/ui';
import { memo } from 'react';
import type { ManufOrderRecord } from '../orders/ManufOrderRecord';
import { createLineOpening } from './createLineOpening';
import { createProductFilter } from './createProductFilter';
import type { ProdProductLine } from './ProdProductLine';
import { ProdProductList } from './ProdProductList';
import { ProducedProductCard } from './ProducedProductCard';
import { PRODUCED } from './ProductKind';

/**
 * Memoised, so a row skips drawing while its props stay the same; that needs an onOpen that keeps
 * its identity.
 */
const ProducedProductRow = memo(({ record: line, onOpen }: RecordCardProps<ProdProductLine>) => (
  <ProducedProductCard
    productName={line.productName}
    plannedQty={line.plannedQty}
    producedQty={line.realQty}
    unitName={line.unit?.unitName}
    trackingNumberSeq={line.trackingNumber?.trackingNumberSeq}
    onPress={() => onOpen(line)}
  />
));

/**
 * The keys must match those that getKey returns below, and the colours are those that the card
 * uses for the same states.
 */
function useStateChips() {
  const { t } = useTranslator();
  const { plannedColor, successColor } = useThemeColor();
  return [
    { key: 'plannedStatus', title: t('Manufacturing_Status_Planned'), color: plannedColor },
    { key: 'realizedStatus', title: t('Manufacturing_Status_Realized'), color: successColor },
  ];
}

/**
 * Built once, outside the component, so that the hook from createLineOpening and the filters stay
 * the same from one render to the next.
 */
const PRODUCED_PRODUCTS: RecordListTable<ProdProductLine, ManufOrderRecord> = {
  place: PRODUCED.lines,
  Card: ProducedProductRow,
  useOpening: createLineOpening(PRODUCED),
  filters: [
    createProductFilter('product_manufacturing-order-produced-product-list'),
    rowChipsFilter<ProdProductLine>('state', {
      useItems: useStateChips,
      // Splits where the card's colour does: 5 planned and 4 made is planned, 5 and 5 is realized,
      // and so is a line without quantities.
      getKey: ({ plannedQty, realQty }) =>
        Number(plannedQty ?? 0) > Number(realQty ?? 0) ? 'plannedStatus' : 'realizedStatus',
    }),
  ],
};

export function ProducedProductListScreen({
  route: {
    params: { manufOrder },
  },
}: ScreenProps<'ProducedProductListScreen'>) {
  const { navigate } = useNavigation();
  const { primaryColor } = useThemeColor();
  const held = useSelector((state) => state.manufacturingOrder.manufOrder);
  useHeaderAction('manufacturing_producedProduct_list', {
    key: 'wasteProduct',
    title: 'Manufacturing_WasteDeclaration',
    iconName: 'trash3-fill',
    iconColor: primaryColor.background,
    showInHeader: true,
    // Navigates only if the store holds this very order, and passes on the held record; with
    // another order or none, a press does nothing.
    onPress: () =>
      held?.id === manufOrder.id && navigate('WasteProductListScreen', { manufOrder: held }),
  });
  return <ProdProductList kind={PRODUCED} table={PRODUCED_PRODUCTS} manufOrder={manufOrder} />;
}
