import { followFoot, getFootHeight, Text, useThemeColor } from '@yav/ui';
import { useEffect, useState } from 'react';
import {
  Animated,
  Easing,
  Keyboard,
  PanResponder,
  Platform,
  Pressable,
  StyleSheet,
} from 'react-native';
import { type ShownToast, type ToastRequest, toasts } from './toasts';

/** What a toast of three lines takes of the window, with the space below it. */
const HEIGHT = 120;
const GAP = 8;

const ARRIVAL_MS = 500;
const WAY = 60;
const SWIPE = 10;

/** Where buttons stand at the foot, they stay free: after a refusal the user presses them again. */
function useBottom({ bottomOffset = 0 }: ToastRequest, isInPopup: boolean) {
  const find = () => Math.max(bottomOffset, getFootHeight({ height: HEIGHT, isInPopup }) + GAP);
  const [bottom, setBottom] = useState(find);
  // Buttons may come after the toast: those of the record that was saved and read again.
  useEffect(() => followFoot(() => setBottom((current) => Math.max(current, find()))));
  useEffect(() => {
    const follow = () => setBottom(find());
    const listeners = [
      Keyboard.addListener('keyboardDidShow', follow),
      Keyboard.addListener('keyboardDidHide', follow),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  });
  return bottom;
}

type ToastCardProps = { toast: ShownToast; isInPopup: boolean; onPress: () => void };

/** A toast. It slides in, and a swipe in any direction takes it away. */
export function ToastCard({ toast, isInPopup, onPress }: ToastCardProps) {
  const { type, position, topOffset = 0, text1, text2 } = toast;
  const { errorColor, successColor, secondaryColor, backgroundColor } = useThemeColor();
  const accents = { error: errorColor, success: successColor, neutral: secondaryColor };
  const bottom = useBottom(toast, isInPopup);
  const isAtTop = position === 'top';

  const [arrival] = useState(() => new Animated.Value(0));
  // On its way it would take the touches that are meant for the buttons below it.
  const [isTouchable, setIsTouchable] = useState(false);
  useEffect(() => {
    const slide = Animated.timing(arrival, {
      toValue: 1,
      duration: ARRIVAL_MS,
      easing: Easing.out(Easing.poly(5)),
      useNativeDriver: Platform.OS !== 'web',
    });
    slide.start(({ finished }) => finished && setIsTouchable(true));
    return () => slide.stop();
  }, [arrival]);

  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.hypot(dx, dy) > SWIPE,
      onPanResponderGrant: () => toasts.end(toast),
    }),
  );
  const translateY = arrival.interpolate({
    inputRange: [0, 1],
    outputRange: [isAtTop ? -WAY : WAY, 0],
  });

  return (
    <Animated.View
      {...panHandlers}
      style={[
        styles.place,
        isAtTop ? { top: topOffset } : { bottom },
        { opacity: arrival, transform: [{ translateY }] },
        { pointerEvents: isTouchable ? 'auto' : 'none' },
      ]}
    >
      <Pressable
        accessibilityRole="alert"
        onPress={onPress}
        style={[styles.card, { backgroundColor, borderLeftColor: accents[type].background }]}
      >
        <Text fontSize={18} numberOfLines={1} style={styles.title}>
          {text1}
        </Text>
        <Text fontSize={16} numberOfLines={3}>
          {text2}
        </Text>
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  // Android would draw the card of a pop-up over it, which has a shadow.
  place: { position: 'absolute', left: '5%', right: '5%', elevation: 10 },
  card: {
    minHeight: 90,
    justifyContent: 'center',
    paddingVertical: 8,
    paddingHorizontal: 25,
    borderLeftWidth: 5,
    borderRadius: 6,
    boxShadow: '0 0 6px rgba(0, 0, 0, 0.2)',
  },
  title: { fontWeight: 'bold', marginBottom: 2 },
});
