import { ObjectCard } from '@yav/ui';
import { toCardText } from './toCardText';

type Text = string | null;

type LiteContactCardProps = {
  contactFullname?: Text;
  mobilePhoneNumber?: Text;
  fixedPhoneNumber?: Text;
  email?: Text;
  onPress?: () => void;
};

export const LiteContactCard = ({
  contactFullname,
  mobilePhoneNumber,
  fixedPhoneNumber,
  email,
  onPress,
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
  />
);
