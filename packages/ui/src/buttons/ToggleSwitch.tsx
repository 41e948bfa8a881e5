/*
 * A switch of two segments side by side, of which exactly one is active. The active side lives in
 * the component's own state: a press on the other segment changes it and then tells the caller.
 * Both segments come from the same render function and differ only in side, title and element.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Text } from '../elements/Text';
import { useThemeColor } from '../theme/useThemeColor';
import { getCommonStyles } from '../utils/commonStyles';
import { getLineLimit } from '../utils/textScale';

type Side = 'left' | 'right';

type ToggleSwitchProps = {
  leftTitle?: string;
  rightTitle?: string;
  leftElement?: ReactNode;
  rigthElement?: ReactNode;
  /** The side that is active when the switch first shows. */
  defaultActiveSide?: Side;
  /**
   * Gets no argument, so a caller that needs to know the side has to keep count from
   * defaultActiveSide.
   */
  onSwitch?: () => void;
  styleContainer?: StyleProp<ViewStyle>;
  styleToogle?: StyleProp<ViewStyle>;
};

export const ToggleSwitch = ({
  leftTitle,
  rightTitle,
  leftElement,
  rigthElement,
  defaultActiveSide = 'left',
  onSwitch,
  styleContainer,
  styleToogle,
}: ToggleSwitchProps) => {
  const colors = useThemeColor();
  const commonStyles = getCommonStyles(colors);
  // The default is read on the first render only; changing the prop later does not move the
  // switch.
  const [activeSide, setActiveSide] = useState<Side>(defaultActiveSide);

  // A plain function rather than a component: it reads activeSide and the theme from the render it
  // is called in.
  const renderSegment = (side: Side, title?: string, element?: ReactNode) => {
    // The active segment is disabled, so onSwitch runs only when the side really changes and never
    // for a second press on the same side.
    const isActive = side === activeSide;
    return (
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityState={{ selected: isActive }}
        disabled={isActive}
        onPress={() => {
          setActiveSide(side);
          onSwitch?.();
        }}
        style={[
          styles.segment,
          isActive && { backgroundColor: colors.primaryColor.background_light },
          styleToogle,
        ]}
      >
        <Text
          numberOfLines={getLineLimit(1)}
          textColor={isActive ? colors.primaryColor.foreground : undefined}
          style={styles.title}
        >
          {title}
        </Text>
        {element}
      </TouchableOpacity>
    );
  };

  return (
    <View
      style={[
        commonStyles.filter,
        commonStyles.filterSize,
        commonStyles.filterAlign,
        styles.container,
        { borderColor: colors.secondaryColor.background_light },
        styleContainer,
      ]}
    >
      {renderSegment('left', leftTitle, leftElement)}
      {renderSegment('right', rightTitle, rigthElement)}
    </View>
  );
};

/**
 * The container's minimum of 44 is made of the segment's 40 and a border of 2 above and below. Its
 * height of auto comes after the common filter styles in the list, so it replaces a fixed height
 * set there.
 */
const styles = StyleSheet.create({
  // The border stands around the segments, which grow with the phone's letters.
  container: {
    alignSelf: 'center',
    alignItems: 'stretch',
    height: 'auto',
    minHeight: 44,
    marginVertical: 4,
    borderWidth: 2,
  },
  segment: {
    width: '50%',
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: 5,
  },
  title: { flexShrink: 1, marginRight: 4, textAlign: 'center' },
});
