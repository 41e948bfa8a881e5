import { type ServerRecord, useNavigation, usePictureImage } from '@yav/core';
import { ObjectCard } from '@yav/ui';
import type { StyleProp, ViewStyle } from 'react-native';

type PartnerCardProps = {
  id: number;
  picture?: ServerRecord | null;
  name?: string | null;
  code?: string | null;
  jobName?: string | null;
  /** A person; else a company. */
  isContact?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Opens the client, or the contact, where the sales people keep them. */
export function PartnerCard({
  id,
  picture,
  name,
  code,
  jobName,
  isContact = false,
  style,
}: PartnerCardProps) {
  const { navigate } = useNavigation();
  const open = () =>
    isContact
      ? navigate('ContactDetailsScreen', { idContact: id })
      : navigate('ClientDetailsScreen', { idClient: id });
  return (
    <ObjectCard
      image={usePictureImage(picture)}
      upperTexts={{
        items: [
          { displayText: name, isTitle: true },
          { displayText: code, hideIfNull: true },
          { displayText: jobName, iconName: 'suitcase-lg-fill', hideIfNull: true },
        ],
      }}
      onPress={open}
      style={style}
    />
  );
}
