/*
 * Draws a score as a row of up to five stars, which can be pressed in edit mode. The score is
 * first turned into a list of icon names, and each name then becomes a plain icon or a button. The
 * component keeps no score of its own: a press is reported through `onPress`, and the row changes
 * once the parent passes a new `score`.
 */
import { useMemo } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Icon } from '../elements/Icon';
import type { Color } from '../theme/Color';
import { useThemeColor } from '../theme/useThemeColor';
import { getTouchSlop } from '../utils/commonStyles';
import { getIntegerPart, isHalf, roundHalf, roundInteger } from '../utils/numbers';

const MAX_SCORE = 5;

type StarScoreProps = {
  score?: number | null;
  showHalfStar?: boolean;
  showMissingStar?: boolean;
  editMode?: boolean;
  /** The stars can't be pressed for now. */
  disabled?: boolean;
  /** Gets the pressed star's number, or 0 when it is the current score. */
  onPress?: (score: number) => void;
  size?: number;
  color?: Color | null;
  style?: StyleProp<ViewStyle>;
};

const getStarNames = (score: number, showHalfStar: boolean, showMissingStar: boolean) => {
  // Clamping comes before rounding, so the rounded score stays within 0 to 5 and the list never
  // exceeds five names.
  const clamped = Math.min(Math.max(score, 0), MAX_SCORE);
  const rounded = showHalfStar ? roundHalf(clamped) : roundInteger(clamped);
  const names = Array<string>(getIntegerPart(rounded)).fill('star-fill');
  // A half is at most 4.5, so there is still a place for this star. With half stars, 2.5 gives two
  // full ones and this one.
  if (isHalf(rounded)) names.push('star-half');
  while (showMissingStar && names.length < MAX_SCORE) names.push('star');
  return names;
};

export const StarScore = ({
  score,
  showHalfStar = false,
  showMissingStar = false,
  editMode = false,
  disabled = false,
  onPress,
  size = 20,
  color,
  style,
}: StarScoreProps) => {
  const colors = useThemeColor();
  const starColor = (color ?? colors.primaryColor).background;
  // Null and whatever doesn't convert to a number become 0, since NaN would break the array length
  // in `getStarNames`.
  const currentScore = Number(score ?? 0) || 0;

  const names = useMemo(
    () => getStarNames(currentScore, showHalfStar, showMissingStar),
    [currentScore, showHalfStar, showMissingStar],
  );

  return (
    <View style={[styles.row, disabled && styles.disabled, style]}>
      {names.map((name, index) => {
        // Places count from 0, scores from 1. Just the drawn stars can be pressed, so stars beyond
        // the rounded score need `showMissingStar`.
        const number = index + 1;
        const icon = { name, size, color: starColor };
        return editMode ? (
          <TouchableOpacity
            key={number}
            accessibilityRole="button"
            accessibilityLabel={String(number)}
            disabled={disabled}
            hitSlop={{ top: getTouchSlop(size), bottom: getTouchSlop(size) }}
            onPress={() => onPress?.(number === currentScore ? 0 : number)}
            style={[styles.editableStar, { width: size + 16 }]}
          >
            <Icon {...icon} />
          </TouchableOpacity>
        ) : (
          <Icon key={number} {...icon} style={styles.star} />
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  disabled: { opacity: 0.5 },
  star: { marginHorizontal: 1 },
  // Closer together where there is little room.
  editableStar: { flexShrink: 1, alignItems: 'center' },
});
