/*
 * Lists an order's parties and commercial terms, with the invoicing and delivery addresses among
 * them. The rows are split over two LabelledValues so that each address stands right under the
 * partner it belongs to; a blank address draws nothing, as AdressLine returns null for it.
 */
import { LabelledValues } from '@yav/core';
import { View } from 'react-native';
import { AdressLine } from './AdressLine';

/**
 * A plain string alias here, not the Text component of the UI library.
 */
type Text = string | null;

type DropdownGeneralViewProps = {
  companyName?: Text;
  tradingName?: Text;
  stockLocationName?: Text;
  externalReference?: Text;
  fiscalPositionName?: Text;
  invoicedPartnerName?: Text;
  mainInvoicingAddress?: Text;
  deliveredPartnerName?: Text;
  deliveryAddress?: Text;
  priceListName?: Text;
};

export const DropdownGeneralView = (order: DropdownGeneralViewProps) => (
  <View>
    <LabelledValues
      keeps={['Crm_Company']}
      rows={[
        ['Crm_Company', order.companyName],
        ['Sale_TradingName', order.tradingName],
        ['Sale_StockLocation', order.stockLocationName],
        ['Sale_CustomerReference', order.externalReference],
        ['Sale_FiscalPosition', order.fiscalPositionName],
        ['Sale_PriceList', order.priceListName],
        ['Sale_InvoicedPartner', order.invoicedPartnerName],
      ]}
    />
    <AdressLine address={order.mainInvoicingAddress} />
    <LabelledValues rows={[['Sale_DeliveredPartner', order.deliveredPartnerName]]} />
    <AdressLine address={order.deliveryAddress} />
  </View>
);
