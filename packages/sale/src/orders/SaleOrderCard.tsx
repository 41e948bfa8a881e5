import { DateDisplay, StatusCard, useTranslator, useTypes, useUnitPriceFormat } from '@yav/core';
import { TextUnit } from '@yav/ui';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { OrderStateBadges } from './OrderStateBadges';
import { SaleOrderCardTitle } from './SaleOrderCardTitle';
import type { SaleOrderRecord } from './SaleOrderRecord';
import { useIsOrder } from './useIsOrder';
import { useOrderCompany } from './useOrderCompany';

type SaleOrderCardProps = Pick<
  SaleOrderRecord,
  | 'statusSelect'
  | 'orderBeingEdited'
  | 'externalReference'
  | 'orderDate'
  | 'deliveryState'
  | 'invoicingState'
> & {
  sequence?: string | null;
  clientPartnerName?: string | null;
  companyName?: string | null;
  tradingName?: string | null;
  /** Total without taxes. */
  WTPrice?: SaleOrderRecord['exTaxTotal'];
  /** Total with all taxes. */
  ATIPrice?: SaleOrderRecord['inTaxTotal'];
  currencySymbol?: string | null;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A quotation or order in a list, with its status at the edge. */
export function SaleOrderCard({
  statusSelect,
  sequence,
  orderBeingEdited,
  externalReference,
  clientPartnerName,
  companyName,
  tradingName,
  orderDate,
  WTPrice,
  ATIPrice,
  currencySymbol,
  deliveryState,
  invoicingState,
  onPress,
  style,
}: SaleOrderCardProps) {
  const { t } = useTranslator();
  const { SaleOrder } = useTypes();
  const isOrder = useIsOrder();
  const formatPrice = useUnitPriceFormat();
  const company = useOrderCompany({ companyName, tradingName });
  const price = { fontSize: 14, numberOfLines: 1, unit: currencySymbol };

  return (
    <StatusCard
      status={{ selection: SaleOrder?.statusSelect, value: statusSelect }}
      onPress={onPress}
      style={style}
      upperTexts={{
        items: [
          {
            customComponent: (
              <SaleOrderCardTitle title={sequence} isIconVisible={orderBeingEdited} />
            ),
          },
          { displayText: externalReference, iconName: 'tag-fill', hideIfNull: true },
          {
            displayText: clientPartnerName,
            iconName: 'person-fill',
            numberOfLines: null,
            hideIfNull: true,
          },
          {
            displayText: company,
            iconName: 'building-fill',
            numberOfLines: null,
            hideIfNull: true,
          },
          { customComponent: <DateDisplay date={orderDate} size={14} /> },
        ],
      }}
      badges={[
        {
          customComponent: (
            <TextUnit {...price} defaultColor title={t('Sale_WT')} value={formatPrice(WTPrice)} />
          ),
        },
        {
          customComponent: (
            <TextUnit {...price} title={t('Sale_ATI')} value={formatPrice(ATIPrice)} />
          ),
        },
      ]}
      lowerBadges={
        isOrder(statusSelect)
          ? {
              fixedOnRightSide: true,
              style: styles.states,
              items: [
                {
                  customComponent: (
                    <OrderStateBadges
                      statusSelect={statusSelect}
                      deliveryState={deliveryState}
                      invoicingState={invoicingState}
                    />
                  ),
                },
              ],
            }
          : undefined
      }
    />
  );
}

const styles = StyleSheet.create({ states: { marginTop: 4 } });
