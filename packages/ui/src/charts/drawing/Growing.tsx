import { type ReactNode, useEffect, useRef } from 'react';
import { Animated, Platform, StyleSheet } from 'react-native';

const DURATION = 500;

type GrowingProps = {
  direction: 'up' | 'right';
  /** The distance of the line that the content grows from, from the top or the left. */
  origin: number;
  children: ReactNode;
};

/** Lets what a chart shows grow out of its zero line when it appears. */
export function Growing({ direction, origin, children }: GrowingProps) {
  const progress = useRef(new Animated.Value(0)).current;

  useEffect(() => {
    const animation = Animated.timing(progress, {
      toValue: 1,
      duration: DURATION,
      useNativeDriver: Platform.OS !== 'web',
    });
    animation.start();

    return () => animation.stop();
  }, [progress]);

  const isUp = direction === 'up';
  return (
    <Animated.View
      style={[
        StyleSheet.absoluteFill,
        {
          transformOrigin: isUp ? [0, origin, 0] : [origin, 0, 0],
          transform: [isUp ? { scaleY: progress } : { scaleX: progress }],
        },
      ]}
    >
      {children}
    </Animated.View>
  );
}
