import { type ComponentRef, useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { PassingProps } from './Passing';

/** Moved by the browser itself: by the app, each bar in sight would cost a part of every frame. */
export function Passing({ from, to, duration, style }: PassingProps) {
  const view = useRef<ComponentRef<typeof View>>(null);

  useEffect(() => {
    const element = view.current as unknown as HTMLElement;
    const animation = element.animate(
      [from, to].map((distance) => ({ transform: `translateX(${distance}px)` })),
      { duration, iterations: Number.POSITIVE_INFINITY },
    );

    return () => animation.cancel();
  }, [from, to, duration]);

  return <View ref={view} style={style} />;
}
