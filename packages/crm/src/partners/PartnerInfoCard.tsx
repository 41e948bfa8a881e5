import { usePictureImage } from '@yav/core';
import { ObjectCard } from '@yav/ui';
import type { StyleProp, ViewStyle } from 'react-native';
import type { PartnerRecord } from './PartnerRecord';

type PartnerInfoCardProps = {
  fullName?: string | null;
  partnerSeq?: string | null;
  picture?: PartnerRecord['picture'];
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Who a partner is, in short. */
export function PartnerInfoCard({
  fullName,
  partnerSeq,
  picture,
  onPress = () => {},
  style,
}: PartnerInfoCardProps) {
  const image = usePictureImage(picture);
  if (fullName == null || partnerSeq == null) return null;
  return (
    <ObjectCard
      image={image}
      upperTexts={{
        items: [{ displayText: fullName, isTitle: true }, { displayText: partnerSeq }],
      }}
      onPress={onPress}
      style={style}
    />
  );
}
