/*
 * Lets a row slide left over a strip of actions lying behind its right edge. The gesture state
 * lives in a closure made once per row, outside React, so a drag moves the animated offset without
 * redrawing. React state serves just for the cover that lies on the row during a swipe. An owner
 * can open or close the row through the ref, by the same `settle` that ends a drag.
 */
import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { Animated, PanResponder, StyleSheet, View } from 'react-native';

export type SwipeableRowHandle = { close: () => void; openRight: () => void };

type SwipeableRowProps = {
  ref?: Ref<SwipeableRowHandle>;
  rightActions: ReactNode;
  children: ReactNode;
};

/**
 * In points: a smaller movement stays a press.
 */
const FIRST_MOVE = 10;
/**
 * In points per millisecond, the unit of the gesture's `vx`.
 */
const FLICK_SPEED = 0.3;

function createSwipe(setIsSwiping: (isSwiping: boolean) => void) {
  const offset = new Animated.Value(0);
  let actionsWidth = 0;
  let isOpen = false;

  // Each way of ending a move comes through here, so `isOpen`, the cover and the offset agree.
  const settle = (opens: boolean) => {
    isOpen = opens;
    setIsSwiping(false);
    const toValue = opens ? -actionsWidth : 0;
    Animated.spring(offset, { toValue, bounciness: 0, useNativeDriver: true }).start();
  };
  // Keeps the row between fully open and closed. With actions 120 wide, a closed row moved by -200
  // stops at -120, and an open one moved by 30 stands at -90.
  const getPosition = (moved: number) =>
    Math.min(0, Math.max(-actionsWidth, moved - (isOpen ? actionsWidth : 0)));

  const { panHandlers } = PanResponder.create({
    // Before the card takes it for a press, and only sideways: the list scrolls up and down.
    onMoveShouldSetPanResponderCapture: (_, { dx, dy }) =>
      Math.abs(dx) > FIRST_MOVE && Math.abs(dx) > 2 * Math.abs(dy),
    onPanResponderGrant: () => setIsSwiping(true),
    onPanResponderMove: (_, { dx }) => offset.setValue(getPosition(dx)),
    // Once the swipe has begun, the list around it may not take it over.
    onPanResponderTerminationRequest: () => false,
    onPanResponderRelease: (_, { dx, vx }) => {
      // A flick decides by its direction, however short. Otherwise the row opens past the middle:
      // with 120 wide actions, -70 opens and -50 closes.
      const isFlick = Math.abs(vx) > FLICK_SPEED;
      settle(isFlick ? vx < 0 : getPosition(dx) < -actionsWidth / 2);
    },
    // An interrupted swipe goes back to where it began.
    onPanResponderTerminate: () => settle(isOpen),
  });

  return {
    offset,
    panHandlers,
    handle: { close: () => settle(false), openRight: () => settle(true) },
    // Known after the first layout; until then the width is 0 and the row cannot move.
    setActionsWidth: (width: number) => {
      actionsWidth = width;
    },
  };
}

/** A row that uncovers its actions when it is swiped to the left. */
export function SwipeableRow({ ref, rightActions, children }: SwipeableRowProps) {
  const [isSwiping, setIsSwiping] = useState(false);
  // The initializer runs once. A new swipe at each render would lose the offset and the open
  // state.
  const [{ offset, panHandlers, handle, setActionsWidth }] = useState(() =>
    createSwipe(setIsSwiping),
  );
  useImperativeHandle(ref, () => handle, [handle]);

  return (
    <View {...panHandlers}>
      <View
        style={styles.actions}
        onLayout={({ nativeEvent }) => setActionsWidth(nativeEvent.layout.width)}
      >
        {rightActions}
      </View>
      <Animated.View style={{ transform: [{ translateX: offset }] }}>
        {children}
        {/* In a browser, the end of a swipe with the mouse would count as a click on the row. */}
        {isSwiping && <View style={StyleSheet.absoluteFill} />}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  actions: { position: 'absolute', top: 0, right: 0, bottom: 0, flexDirection: 'row' },
});
