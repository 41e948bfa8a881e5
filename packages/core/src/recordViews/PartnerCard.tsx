import { ObjectCard } from '@yav/ui';
import type { StyleProp, ViewStyle } from 'react-native';
import { usePictureImage } from '../files/usePictureImage';
import { useNavigation } from '../screens/useNavigation';

// Whichever module keeps the partners gives these screens.
declare module '../screens/ScreenParams' {
  interface ScreenParams {
    ClientDetailsScreen: { idClient: number };
    ContactDetailsScreen: { idContact: number };
  }
}

type PartnerCardProps = {
  id: number;
  picture?: { id?: number } | null;
  name?: string | null;
  code?: string | null;
  jobName?: string | null;
  /** A person; else a company. */
  isContact?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Opens the client, or the contact. */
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
      onPress={() =>
        isContact
          ? navigate('ContactDetailsScreen', { idContact: id })
          : navigate('ClientDetailsScreen', { idClient: id })
      }
      style={style}
    />
  );
}
