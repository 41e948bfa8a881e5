import type { ReactNode, Ref } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';

export type SwipeableRowHandle = Pick<SwipeableMethods, 'close' | 'openRight'>;

type SwipeableRowProps = {
  ref?: Ref<SwipeableRowHandle>;
  rightActions: ReactNode;
  children: ReactNode;
};

/** A row that uncovers its actions when it is swiped to the left. */
export function SwipeableRow({ ref, rightActions, children }: SwipeableRowProps) {
  return (
    <GestureHandlerRootView>
      <Swipeable
        ref={ref as Ref<SwipeableMethods>}
        overshootRight={false}
        renderRightActions={() => rightActions}
      >
        {children}
      </Swipeable>
    </GestureHandlerRootView>
  );
}
