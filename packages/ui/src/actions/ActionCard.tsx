/*
 * Lays one child beside its action buttons, or beside a three-dots button that unfolds them when
 * they need too much room. The action list is first turned into slots, and those same slots decide
 * whether to fold, how tall the child must be and how the rows or columns are filled. Actions
 * marked as writes pass through a slip guard kept for the life of the card, and stay disabled
 * right after unfolding while taps may still be going on. A touch outside, the back action or a
 * list that no longer needs folding puts the dots back.
 */
import {
  type ComponentRef,
  cloneElement,
  type ReactElement,
  useEffect,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useClosedByBack } from '../config/BackContext';
import { getRestOfTaps } from '../config/touchedPlace';
import { useTouchOutside } from '../config/useTouchOutside';
import type { ThemeColors } from '../theme/ThemeColors';
import { useThemeColor } from '../theme/useThemeColor';
import type { Translator } from '../utils/texts';
import {
  type ActionCardAction,
  type ActionSlot,
  getActionColumns,
  getActionRows,
  getActionSlots,
  needsCollapse,
} from './actionSlots';
import { createSlipGuard } from './createSlipGuard';
import { InfoButton } from './InfoButton';

type ActionCardProps = {
  /**
   * One element that takes a style, because the card clones it to add a minimum height.
   */
  children: ReactElement<{ style?: StyleProp<ViewStyle> }>;
  actionList?: ActionCardAction[] | null;
  horizontal?: boolean;
  forceActionsDisplay?: boolean;
  translator?: Translator;
  style?: StyleProp<ViewStyle>;
};

/**
 * In rows a large action is twice the narrow width, 80; the wide width applies in columns alone.
 */
const BUTTON_WIDTH = 40;
const WIDE_BUTTON_WIDTH = 60;

const getIconColor = ({ iconColor }: ActionCardAction, { secondaryColor_dark }: ThemeColors) =>
  iconColor ?? secondaryColor_dark.background;

type ActionButtonProps = { action: ActionCardAction; width?: number };

/**
 * Columns leave the width to the default here, so isWide counts there; rows pass their own width
 * and thereby override it.
 */
function ActionButton({
  action,
  width = action.isWide ? WIDE_BUTTON_WIDTH : BUTTON_WIDTH,
}: ActionButtonProps) {
  const colors = useThemeColor();

  return (
    <InfoButton
      iconName={action.iconName}
      iconColor={getIconColor(action, colors)}
      indication={action.helper}
      disabled={action.disabled}
      onPress={action.onPress}
      style={[styles.button, { width }]}
    />
  );
}

function ActionRows({ slots }: { slots: ActionSlot[] }) {
  const isOdd = slots.length % 2 === 1;
  const rows = getActionRows(slots);

  return (
    <View style={styles.rows}>
      {rows.map((row, rowIndex) => (
        <View key={rowIndex} style={styles.row}>
          {row.map((action, index) => {
            // With three small actions the rows are two and one: the lone one below gets 80, to
            // match the two of 40 above it. A single slot makes one row, so it never reaches
            // rowIndex 1 and keeps its own width.
            const fillsOddPlace = isOdd && rowIndex === 1 && index === row.length - 1;

            // A null slot draws nothing: the large action before it already covers that place with
            // its double width.
            return (
              action != null && (
                <ActionButton
                  key={index}
                  action={action}
                  width={action.large || fillsOddPlace ? 2 * BUTTON_WIDTH : BUTTON_WIDTH}
                />
              )
            );
          })}
        </View>
      ))}
    </View>
  );
}

function ActionColumns({ slots }: { slots: ActionSlot[] }) {
  return getActionColumns(slots).map((column, columnIndex) => (
    <View key={columnIndex} style={styles.column}>
      {column.map((action, index) => (
        <ActionButton key={index} action={action} />
      ))}
    </View>
  ));
}

/** True after the actions have unfolded, until nobody goes on tapping on the dots that stood there. */
function useFreshActions(isUnfolded: boolean) {
  const [isSeen, setIsSeen] = useState(false);
  // A layout effect, so that when no taps are pending the buttons are enabled before the first
  // paint instead of flashing as disabled.
  useLayoutEffect(() => {
    if (!isUnfolded) return;
    let timer: ReturnType<typeof setTimeout>;
    // Asks again after each wait, because taps made in the meantime may have prolonged the rest.
    const wait = () => {
      const rest = getRestOfTaps();
      if (rest > 0) timer = setTimeout(wait, rest);
      else setIsSeen(true);
    };
    wait();
    // Folding resets isSeen too; otherwise the second unfolding would start with its write actions
    // already enabled.
    return () => {
      clearTimeout(timer);
      setIsSeen(false);
    };
  }, [isUnfolded]);
  // Derived while rendering, so it is already true in the very render that shows the actions,
  // before any effect has run.
  return isUnfolded && !isSeen;
}

export function ActionCard({
  children,
  actionList,
  horizontal = false,
  forceActionsDisplay = false,
  translator,
  style,
}: ActionCardProps) {
  const colors = useThemeColor();
  const wrapperRef = useRef<ComponentRef<typeof View>>(null);

  // Passed as an initializer, so it runs once per mounted card: the guard tells cards apart by
  // this instance, and a new one on each render would make the card a stranger to itself.
  const [guard] = useState(createSlipGuard);
  const [isUnfolded, setIsUnfolded] = useState(false);
  const isFresh = useFreshActions(isUnfolded);
  // While fresh, write actions alone are disabled; the others can be pressed at once. The list is
  // built again when isFresh changes, which is what enables them.
  const slots = useMemo(
    () =>
      getActionSlots(
        actionList?.map((action) => ({
          ...action,
          disabled: action.disabled || (isFresh && action.isWrite),
          onPress: action.isWrite ? guard(action.onPress) : action.onPress,
        })),
      ),
    [actionList, guard, isFresh],
  );
  const isCollapsible = !forceActionsDisplay && needsCollapse(slots, horizontal);

  const fold = () => setIsUnfolded(false);
  useTouchOutside(wrapperRef, fold);
  useClosedByBack(isUnfolded, fold);
  // Forgets the unfolding when the actions fit again. A card going from three small actions to two
  // and back to three then shows the dots, not the open list.
  useEffect(() => {
    if (!isCollapsible) {
      setIsUnfolded(false);
    }
  }, [isCollapsible]);

  // The minimum height comes after the child's own style and wins over it. It depends on slots,
  // not actions: a lone large action fills two and counts as tall, also while folded.
  return (
    <View ref={wrapperRef} style={[styles.container, style]}>
      <View style={styles.content}>
        {cloneElement(children, {
          style: [children.props.style, slots.length > 1 && styles.tallContent],
        })}
      </View>
      {slots.length > 0 && (
        <View style={styles.actions}>
          {isCollapsible && !isUnfolded ? (
            <InfoButton
              iconName="three-dots"
              iconColor={colors.secondaryColor_dark.background}
              indication={translator?.('Base_SeeActions')}
              onPress={() => setIsUnfolded(true)}
              style={styles.collapsedButton}
            />
          ) : horizontal ? (
            <ActionRows slots={slots} />
          ) : (
            <ActionColumns slots={slots} />
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flexDirection: 'row', width: '96%', alignSelf: 'center', marginVertical: 2 },
  content: { flex: 1 },
  // Two buttons that a thumb can tell apart, one above the other.
  tallContent: { minHeight: 92 },
  actions: { flexDirection: 'row', gap: 4, marginVertical: 4 },
  collapsedButton: { width: BUTTON_WIDTH },
  button: { flexGrow: 1 },
  column: { gap: 4 },
  rows: { gap: 4 },
  row: { flexGrow: 1, flexDirection: 'row', justifyContent: 'space-evenly', gap: 4 },
});
