import { type TextKey, useTranslator } from '@yav/core';
import { Alert, checkNullString, Icon, MovementIndicationCard, Text, useThemeColor } from '@yav/ui';
import { useState } from 'react';

type AddressMovementCardProps = {
  /** The stock location at one end of the way. */
  locationName?: string;
  /** The partner's address at the other end. */
  address?: string | null;
  addressTitle: TextKey;
  /** The goods come from the address; else they go there. */
  isIncoming?: boolean;
  /** Pressing the address, which the card may cut, shows it whole. */
  showPopupOnCLick?: boolean;
};

/** Between which stock location and which address goods move. */
export function AddressMovementCard({
  locationName,
  address,
  addressTitle,
  isIncoming = false,
  showPopupOnCLick = true,
}: AddressMovementCardProps) {
  const { t } = useTranslator();
  const color = useThemeColor().primaryColor.background;
  const [isPopupOpen, setIsPopupOpen] = useState(false);
  if (checkNullString(address) && checkNullString(locationName)) return null;

  const addressText = address || undefined;
  const pin = <Icon name="geo-alt-fill" color={color} />;
  const house = <Icon name={isIncoming ? 'house-up' : 'house-down'} color={color} />;
  const openPopup = () => setIsPopupOpen(true);
  return (
    <>
      {isIncoming ? (
        <MovementIndicationCard
          iconTop={pin}
          titleTop={addressText}
          disabledTop={!showPopupOnCLick}
          onPressTitleTop={openPopup}
          iconDown={house}
          titleDown={locationName}
        />
      ) : (
        <MovementIndicationCard
          iconTop={house}
          titleTop={locationName}
          iconDown={pin}
          titleDown={addressText}
          disabledDown={!showPopupOnCLick}
          onPressTitleDown={openPopup}
        />
      )}
      {showPopupOnCLick && (
        <Alert
          visible={isPopupOpen}
          title={t(addressTitle)}
          translator={t}
          confirmButtonConfig={{ width: 50, title: null, onPress: () => setIsPopupOpen(false) }}
        >
          <Text>{addressText}</Text>
        </Alert>
      )}
    </>
  );
}
