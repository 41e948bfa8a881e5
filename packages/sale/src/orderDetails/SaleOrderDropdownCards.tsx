/*
 * Spreads one order over four folded cards: general data, follow-up, margin and descriptions. It
 * flattens nested records such as company or team into the plain names the views take, and
 * optional chaining turns a missing record into undefined.
 */
import { FoldedCards } from '@yav/core';
import type { SaleOrderRecord } from '../orders/SaleOrderRecord';
import { DropdownDescriptionsView } from './DropdownDescriptionsView';
import { DropdownFollowUpView } from './DropdownFollowUpView';
import { DropdownGeneralView } from './DropdownGeneralView';
import { DropdownMarginView } from './DropdownMarginView';

/**
 * The last three views get the order by spread, so a field reaches them only if it is named like
 * the prop, as creationDate is. The props of the follow-up and descriptions views are optional:
 * rename one on either side and it arrives undefined without a type error.
 */
export const SaleOrderDropdownCards = ({ saleOrder }: { saleOrder: SaleOrderRecord }) => (
  <FoldedCards
    cards={[
      [
        'Sale_General',
        <DropdownGeneralView
          key="general"
          companyName={saleOrder.company?.name}
          tradingName={saleOrder.tradingName?.name}
          stockLocationName={saleOrder.stockLocation?.name}
          externalReference={saleOrder.externalReference}
          fiscalPositionName={saleOrder.fiscalPosition?.name}
          invoicedPartnerName={saleOrder.invoicedPartner?.fullName}
          mainInvoicingAddress={saleOrder.mainInvoicingAddressStr}
          deliveredPartnerName={saleOrder.deliveredPartner?.fullName}
          deliveryAddress={saleOrder.deliveryAddressStr}
          priceListName={saleOrder.priceList?.title}
        />,
      ],
      [
        'Sale_FollowUp',
        <DropdownFollowUpView
          key="followUp"
          {...saleOrder}
          salespersonUserName={saleOrder.salespersonUser?.fullName}
          teamName={saleOrder.team?.name}
        />,
      ],
      ['Sale_Margin', <DropdownMarginView key="margin" {...saleOrder} />],
      ['Sale_Descriptions', <DropdownDescriptionsView key="descriptions" {...saleOrder} />],
    ]}
  />
);
