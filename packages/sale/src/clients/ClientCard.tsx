import { usePictureImage } from '@yav/core';
import { ObjectCard } from '@yav/ui';
import type { StyleProp, ViewStyle } from 'react-native';
import type { CustomerRecord } from '../customers/CustomerRecord';

type ClientCardProps = Pick<CustomerRecord, 'picture' | 'name' | 'partnerSeq' | 'emailAddress'> & {
  address?: string | null;
  phone?: string | null;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

export function ClientCard({
  picture,
  name,
  partnerSeq,
  address,
  phone,
  emailAddress,
  onPress,
  style,
}: ClientCardProps) {
  const image = usePictureImage(picture);
  return (
    <ObjectCard
      image={image}
      onPress={onPress}
      style={style}
      upperTexts={{
        items: [
          { displayText: name, isTitle: true },
          { displayText: partnerSeq, hideIfNull: true },
        ],
      }}
      lowerTexts={{
        items: [
          { displayText: address, iconName: 'geo-alt-fill', numberOfLines: 3, hideIfNull: true },
          { displayText: phone, iconName: 'telephone-fill', hideIfNull: true },
          {
            displayText: emailAddress?.address,
            iconName: 'envelope-fill',
            numberOfLines: 2,
            hideIfNull: true,
          },
        ],
      }}
    />
  );
}
