import { ObjectCard } from '@yav/ui';
import type { StyleProp, ViewStyle } from 'react-native';
import { toCardText } from '../shared/toCardText';

type Text = string | null;

type LiteContactCardProps = {
  contactFullname?: Text;
  mobilePhoneNumber?: Text;
  fixedPhoneNumber?: Text;
  email?: Text;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

export const LiteContactCard = ({
  contactFullname,
  mobilePhoneNumber,
  fixedPhoneNumber,
  email,
  onPress,
  style,
}: LiteContactCardProps) => (
  <ObjectCard
    upperTexts={{
      items: [
        { ...toCardText(contactFullname), isTitle: true },
        toCardText(mobilePhoneNumber, 'phone-fill'),
        toCardText(fixedPhoneNumber, 'telephone-fill'),
        toCardText(email, 'envelope-fill'),
      ],
    }}
    onPress={onPress}
    style={style}
  />
);
