/*
 * Draws one intervention as a status card, with its number and customer above and the planned
 * start, type, address and assignee below. It fetches no intervention itself: the values come in
 * as props, and the store adds only the user's id. Absent values hide their line, except for the
 * number.
 */
import {
  formatDateTime,
  StatusCard,
  usePictureImage,
  useSelector,
  useTranslator,
  useTypes,
} from '@yav/core';
import { Icon, useThemeColor } from '@yav/ui';
import type { StyleProp, ViewStyle } from 'react-native';
import type { InterventionRecord } from './InterventionRecord';

/**
 * All fields are optional, so a record can be spread into the card even if it was read with few of
 * them.
 */
type InterventionCardProps = Partial<InterventionRecord> & {
  /** A press copies something in place of opening the intervention. */
  isCopyCard?: boolean;
  /**
   * The card doesn't know what a press does; isCopyCard changes only its look, and the caller has
   * to pass the matching action.
   */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

export function InterventionCard({
  sequence,
  statusSelect,
  deliveredPartner,
  planifStartDateTime,
  interventionType,
  address,
  assignedTo,
  isCopyCard = false,
  onPress,
  style,
}: InterventionCardProps) {
  const { t } = useTranslator();
  // The selection gives the status its title and colour from the number in statusSelect; the
  // optional chaining below covers types that aren't there.
  const { Intervention } = useTypes();
  const { secondaryColor } = useThemeColor();
  const userId = useSelector(({ auth }) => auth.userId);
  // A hook, so it runs on each render, even for a customer without a picture.
  const image = usePictureImage(deliveredPartner?.picture);
  const assignee = assignedTo?.id === userId ? null : assignedTo?.fullName;

  // A copy card trades the arrow, which announces a screen to open, for a copy icon.
  return (
    <StatusCard
      status={{ selection: Intervention?.statusSelect, value: statusSelect }}
      badges={
        isCopyCard
          ? [{ customComponent: <Icon name="copy" color={secondaryColor.background} /> }]
          : undefined
      }
      showArrow={!isCopyCard}
      image={image}
      onPress={onPress}
      style={style}
      upperTexts={{
        items: [
          { displayText: sequence, isTitle: true },
          { displayText: deliveredPartner?.fullName, numberOfLines: 2, hideIfNull: true },
        ],
      }}
      lowerTexts={{
        items: [
          {
            iconName: 'calendar-event',
            displayText: formatDateTime(planifStartDateTime, t('Base_DateTimeFormat')),
            hideIfNull: true,
          },
          { iconName: 'tools', displayText: interventionType?.name, hideIfNull: true },
          {
            iconName: 'geo-alt-fill',
            displayText: address?.fullName,
            numberOfLines: 2,
            hideIfNull: true,
          },
          { iconName: 'person-fill', displayText: assignee, hideIfNull: true },
        ],
      }}
    />
  );
}
