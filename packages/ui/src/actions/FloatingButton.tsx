/*
 * Shows a main button in a corner that opens a panel of actions, and renders an empty view when no
 * action is visible. Two states work together: isOpen shows the panel and isExpanded shows the
 * actions inside it, which the chevron of the circle style can fold away. The main button and
 * actions with closeOnPress share one handler that reports the press, toggles the panel and
 * expands the actions again. Touches outside and the back action close it directly, without that
 * report.
 */
import { type ComponentRef, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CircleButton } from '../buttons/CircleButton';
import { useClosedByBack } from '../config/BackContext';
import { useLabels } from '../config/labels';
import { useTouchOutside } from '../config/useTouchOutside';
import { Icon } from '../elements/Icon';
import type { Color } from '../theme/Color';
import { useThemeColor } from '../theme/useThemeColor';
import { castShadow } from '../utils/castShadow';
import type { Translator } from '../utils/texts';
import { FloatingActionButton } from './FloatingActionButton';
import { FLOATING_BUTTON_SIZE, getActionButtonSizes } from './floatingButtonSizes';
import { Indicator } from './Indicator';
import { useTitlePlace } from './useTitlePlace';

export type FloatingButtonAction = {
  key: string | number;
  title?: string | null;
  iconName: string;
  /** For an action without a title. */
  accessibilityLabel?: string;
  color?: Color | null;
  disabled?: boolean;
  indicator?: boolean;
  onPress: () => void;
  /**
   * Closes through the handler of the main button, so onGlobalPress is called as well.
   */
  closeOnPress?: boolean;
  /**
   * Only true hides the action; undefined keeps it.
   */
  hideIf?: boolean;
};

type FloatingButtonProps = {
  actions?: FloatingButtonAction[] | null;
  iconName?: string;
  closeIconName?: string;
  /** For screen readers; what the icon means if absent. */
  label?: string;
  /** While it is open; "Close" if absent. */
  closeLabel?: string;
  size?: number;
  buttonColor?: Color | null;
  buttonStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  /**
   * Also decides whether the back action closes the panel.
   */
  closeOnOutsideClick?: boolean;
  /**
   * Called on opening and on closing by the main button, and after an action with closeOnPress;
   * not on a touch outside or on back.
   */
  onGlobalPress?: () => void;
  translator?: Translator;
  useCircleStyle?: boolean;
  /** The actions open to the side, for a bar, instead of upwards. */
  isHorizontal?: boolean;
  /**
   * Has an effect only together with useCircleStyle, which is where the chevron is drawn.
   */
  expandable?: boolean;
  /**
   * Read at the first render only; later changes do not open or close the panel.
   */
  defaultOpenValue?: boolean;
};

export function FloatingButton({
  actions,
  iconName = 'plus-lg',
  closeIconName = 'x-lg',
  label,
  closeLabel,
  size = FLOATING_BUTTON_SIZE,
  buttonColor,
  buttonStyle,
  style,
  closeOnOutsideClick = true,
  onGlobalPress,
  translator,
  useCircleStyle = false,
  isHorizontal = false,
  expandable = true,
  defaultOpenValue = false,
}: FloatingButtonProps) {
  const colors = useThemeColor();
  const { getLabel } = useLabels();
  const wrapperRef = useRef<ComponentRef<typeof View>>(null);
  const [isOpen, setIsOpen] = useState(defaultOpenValue);
  const [isExpanded, setIsExpanded] = useState(defaultOpenValue);

  const titlePlace = useTitlePlace(wrapperRef, isOpen);

  const visibleActions = (actions ?? []).filter(({ hideIf }) => hideIf !== true);
  const close = () => setIsOpen(false);
  // The hooks stand above the early return for an empty list, since React needs the same hooks in
  // the same order on each render.
  useTouchOutside(wrapperRef, () => closeOnOutsideClick && close());
  // With no visible action nothing is on the screen to close, so back is not claimed even if
  // isOpen is still true.
  useClosedByBack(isOpen && closeOnOutsideClick && visibleActions.length > 0, close);

  const { actionSize, margin } = getActionButtonSizes(size);

  if (visibleActions.length === 0) {
    return <View />;
  }

  // Expands on every call, so a panel folded with the chevron shows its actions the next time it
  // opens. Toggling also serves closeOnPress, because an action can be pressed only while the
  // panel is open.
  const handleGlobalPress = () => {
    onGlobalPress?.();
    setIsOpen((open) => !open);
    setIsExpanded(true);
  };

  // With collapsable off, Android keeps a native view behind the ref instead of flattening it
  // away. In the panel, a dot stands in for those of the actions while the chevron has them
  // folded: one visible action with an indicator is enough to show it.
  return (
    <View
      ref={wrapperRef}
      collapsable={false}
      style={[styles.container, isHorizontal && styles.horizontal, style]}
    >
      {isOpen && (
        <View
          style={[
            { padding: margin },
            isHorizontal && styles.actionRow,
            useCircleStyle && [
              styles.circlePanel,
              {
                backgroundColor: colors.backgroundColor,
                borderColor: colors.secondaryColor.background,
                ...castShadow(colors.secondaryColor.background, 0.6, 6, 2),
              },
            ],
          ]}
        >
          {useCircleStyle && expandable && (
            <Icon
              name={isExpanded ? 'chevron-down' : 'chevron-up'}
              color={colors.secondaryColor_dark.background}
              touchable
              onPress={() => setIsExpanded((expanded) => !expanded)}
              style={styles.chevron}
            />
          )}
          <Indicator
            show={
              useCircleStyle && !isExpanded && visibleActions.some(({ indicator }) => indicator)
            }
            color={colors.errorColor}
            style={styles.panelIndicator}
          />
          {isExpanded &&
            visibleActions.map(({ key, onPress, closeOnPress, hideIf, ...action }) => (
              <FloatingActionButton
                {...action}
                key={key}
                size={actionSize}
                margin={margin}
                titlePlace={titlePlace}
                onPress={() => {
                  // The action runs before the panel closes; if it throws, the panel stays open.
                  onPress();
                  if (closeOnPress) {
                    handleGlobalPress();
                  }
                }}
                translator={translator}
                useCircleStyle={useCircleStyle}
              />
            ))}
        </View>
      )}
      <CircleButton
        square={!useCircleStyle}
        size={size}
        color={buttonColor ?? colors.primaryColor}
        iconName={isOpen ? closeIconName : iconName}
        accessibilityLabel={isOpen ? (closeLabel ?? getLabel('Close')) : label}
        onPress={handleGlobalPress}
        style={[styles.mainButton, buttonStyle]}
      />
    </View>
  );
}

/**
 * Anchored at the bottom right, the container grows upwards and to the left. The main button comes
 * last in it and so keeps its place when the panel opens.
 */
const styles = StyleSheet.create({
  container: { position: 'absolute', bottom: 10, right: 10, alignItems: 'flex-end', zIndex: 50 },
  horizontal: { flexDirection: 'row', alignItems: 'center' },
  actionRow: { flexDirection: 'row', columnGap: 4 },
  circlePanel: {
    borderRadius: 60,
    borderWidth: 0.5,
    borderBottomWidth: 0,
    elevation: 3,
  },
  chevron: { alignItems: 'center', justifyContent: 'center', height: 44 },
  panelIndicator: { top: -2, right: 5 },
  mainButton: { alignSelf: 'flex-end', marginVertical: 0 },
});
