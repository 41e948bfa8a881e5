/*
 * Draws a visit as a status card whose colour tells whether it is validated, and copies its name
 * and address when pressed. The copy icon is just a hint: the press belongs to the whole card.
 */
import { clipboardProvider, StatusCard } from '@yav/core';
import { Icon, useThemeColor } from '@yav/ui';
import type { StyleProp, ViewStyle } from 'react-native';
import { toCardText } from '../shared/toCardText';
import { TourLineType } from './TourLineType';

type TourLineCardProps = {
  name?: string | null;
  address?: string | null;
  isValidated?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A visit. A press copies where it is. */
export function TourLineCard({ name, address, isValidated = false, style }: TourLineCardProps) {
  const colors = useThemeColor();
  // Missing parts are dropped before joining: "Partner 2" and "Quay 2" give "Partner 2 Quay 2",
  // and without an address the name stands alone with no trailing space.
  return (
    <StatusCard
      status={{ color: TourLineType.getBorderColor(isValidated, colors) }}
      showArrow={false}
      onPress={() => clipboardProvider.copyToClipboard([name, address].filter(Boolean).join(' '))}
      style={style}
      upperTexts={{
        items: [{ displayText: name, isTitle: true }, toCardText(address, 'geo-alt-fill')],
      }}
      lowerBadges={{
        items: [
          {
            customComponent: (
              <Icon name="copy" size={16} color={colors.secondaryColor.background} />
            ),
          },
        ],
        fixedOnRightSide: true,
      }}
    />
  );
}
