import { useTranslator } from '@yav/core';
import { Alert, checkNullString, Icon, MovementIndicationCard, Text, useThemeColor } from '@yav/ui';
import { useState } from 'react';
import type { StockMoveRecord } from '../moveLines/StockMoveRecord';

type CustomerDeliveryMovementIndicationCardProps = {
  customerDelivery: StockMoveRecord;
  showPopupOnCLick?: boolean;
};

/** From where to where; the address is cut on the card, and whole in the pop-up. */
export function CustomerDeliveryMovementIndicationCard({
  customerDelivery: { fromStockLocation, toAddress, toAddressStr },
  showPopupOnCLick = true,
}: CustomerDeliveryMovementIndicationCardProps) {
  const { t } = useTranslator();
  const color = useThemeColor().primaryColor.background;
  const [isPopupOpen, setIsPopupOpen] = useState(false);

  const destination = toAddress?.fullName || toAddressStr || undefined;
  if (checkNullString(destination) && checkNullString(fromStockLocation?.name)) return null;

  return (
    <>
      <MovementIndicationCard
        iconTop={<Icon name="house-down" color={color} />}
        titleTop={fromStockLocation?.name}
        iconDown={<Icon name="geo-alt-fill" color={color} />}
        titleDown={destination}
        disabledDown={!showPopupOnCLick}
        onPressTitleDown={() => setIsPopupOpen(true)}
      />
      {showPopupOnCLick && (
        <Alert
          visible={isPopupOpen}
          title={t('Stock_DestinationAddress')}
          translator={t}
          confirmButtonConfig={{ width: 50, title: null, onPress: () => setIsPopupOpen(false) }}
        >
          <Text>{destination}</Text>
        </Alert>
      )}
    </>
  );
}
