import { useEffect, useRef } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';

export type PassingProps = {
  /** How far it is moved to the right at first, and at last. */
  from: number;
  to: number;
  duration: number;
  style: StyleProp<ViewStyle>;
};

/** Passes by, again and again. */
export function Passing({ from, to, duration, style }: PassingProps) {
  const progress = useRef(new Animated.Value(0)).current;

  useEffect(() => {
    progress.setValue(0);
    const animation = Animated.loop(
      Animated.timing(progress, {
        toValue: 1,
        duration,
        easing: Easing.linear,
        useNativeDriver: true,
      }),
    );
    animation.start();

    return () => animation.stop();
  }, [duration, progress]);

  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  return <Animated.View style={[style, { transform: [{ translateX }] }]} />;
}
