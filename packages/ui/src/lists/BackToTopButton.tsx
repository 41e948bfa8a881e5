import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions } from 'react-native';
import { CircleButton } from '../buttons/CircleButton';

const SIZE = 40;
const GROWTH_DISTANCE = 180;

export type BackToTopButtonHandle = { followOffset: (offset: number) => void };

type BackToTopButtonProps = { ref?: Ref<BackToTopButtonHandle>; onPress: () => void };

/** Grows while the rows are scrolled down. It follows the offset by itself: the list isn't redrawn. */
export function BackToTopButton({ ref, onPress }: BackToTopButtonProps) {
  const { height } = useWindowDimensions();
  const [growth] = useState(() => new Animated.Value(0));
  const lastGrown = useRef(0);
  const [isShown, setIsShown] = useState(false);

  useImperativeHandle(
    ref,
    () => ({
      followOffset: (offset) => {
        const grown = Math.min(1, Math.max(0, (offset - height / 2) / GROWTH_DISTANCE));
        // The same value again would still redraw the button, with each step of the scrolling.
        if (grown === lastGrown.current) return;
        lastGrown.current = grown;
        growth.setValue(grown);
        setIsShown(grown > 0);
      },
    }),
    [growth, height],
  );

  if (!isShown) {
    return null;
  }
  return (
    <Animated.View style={[styles.button, { opacity: growth, transform: [{ scale: growth }] }]}>
      <CircleButton square={false} size={SIZE} iconName="arrow-up" onPress={onPress} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  button: { position: 'absolute', top: 8, left: '50%', marginLeft: -SIZE / 2, zIndex: 1 },
});
