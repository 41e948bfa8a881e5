import { useTypes } from '@yav/core';
import { ObjectCard } from '@yav/ui';
import type { StyleProp, ViewStyle } from 'react-native';
import { toCardText } from '../shared/toCardText';

type Text = string | null;

type PlanningEventCardProps = {
  subject?: Text;
  /** Names. */
  partner?: Text;
  eventLead?: Text;
  contactPartner?: Text;
  partnerTypeSelect?: number | null;
  location?: Text;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
};

/** An event in the planning. */
export function PlanningEventCard({
  subject,
  partner,
  eventLead,
  contactPartner,
  partnerTypeSelect,
  location,
  style,
  onPress,
}: PlanningEventCardProps) {
  const { Partner } = useTypes();
  const isCompany =
    partnerTypeSelect != null && partnerTypeSelect === Partner?.partnerTypeSelect?.Company;
  return (
    <ObjectCard
      onPress={onPress}
      style={style}
      upperTexts={{
        items: [
          { displayText: subject, isTitle: true, numberOfLines: 4 },
          toCardText(partner, isCompany ? 'building-fill' : 'person-fill'),
          toCardText(eventLead, 'person-badge-fill'),
          toCardText(contactPartner, 'person-fill'),
          toCardText(location, 'geo-fill'),
        ],
      }}
    />
  );
}
