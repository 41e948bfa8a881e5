/*
 * Draws a client or contact as a card with picture, name, code and job, and opens that partner's
 * details when pressed. One id serves both kinds; isContact decides which screen gets it and under
 * which parameter name.
 */
import { useNavigation, usePictureImage } from '@yav/core';
import { ObjectCard } from '@yav/ui';
import type { StyleProp, ViewStyle } from 'react-native';
import type { SalePartner } from '../orders/SaleOrderRecord';

type PartnerCardProps = {
  id: number;
  /** Opens the contact in place of the client. */
  isContact?: boolean;
  picture?: SalePartner['picture'];
  name?: string | null;
  /**
   * Hidden when null, like jobName; name carries no such flag.
   */
  code?: string | null;
  jobName?: string | null;
  style?: StyleProp<ViewStyle>;
};

export function PartnerCard({
  id,
  isContact = false,
  picture,
  name,
  code,
  jobName,
  style,
}: PartnerCardProps) {
  const { navigate } = useNavigation();
  const image = usePictureImage(picture);
  return (
    <ObjectCard
      style={style}
      image={image}
      upperTexts={{
        items: [
          { displayText: name, isTitle: true },
          { displayText: code, hideIfNull: true },
          { displayText: jobName, iconName: 'suitcase-lg-fill', hideIfNull: true },
        ],
      }}
      onPress={() =>
        isContact
          ? navigate('ContactDetailsScreen', { idContact: id })
          : navigate('ClientDetailsScreen', { idClient: id })
      }
    />
  );
}
