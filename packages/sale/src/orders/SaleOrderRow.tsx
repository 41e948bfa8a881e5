import type { StyleProp, ViewStyle } from 'react-native';
import { SaleOrderCard } from './SaleOrderCard';
import type { SaleOrderRecord } from './SaleOrderRecord';

type SaleOrderRowProps = {
  saleOrder: SaleOrderRecord;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/** The card of a sale order as the server sends it. */
export const SaleOrderRow = ({ saleOrder, ...card }: SaleOrderRowProps) => (
  <SaleOrderCard
    {...saleOrder}
    {...card}
    sequence={saleOrder.saleOrderSeq}
    clientPartnerName={saleOrder.clientPartner?.fullName}
    companyName={saleOrder.company?.name}
    tradingName={saleOrder.tradingName?.name}
    WTPrice={saleOrder.exTaxTotal}
    ATIPrice={saleOrder.inTaxTotal}
    currencySymbol={saleOrder.currency?.symbol}
  />
);
