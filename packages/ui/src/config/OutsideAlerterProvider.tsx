import {
  createContext,
  type ReactNode,
  type RefObject,
  useContext,
  useEffect,
  useMemo,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { isViewWithin, type NativeView } from '../platform/touchedView';
import { touchStartEvent } from '../platform/touchStartEvent';

export const OUTSIDE_INDICATOR = 'outside';
export const INSIDE_INDICATOR = 'inside';

export type TouchPlace = typeof OUTSIDE_INDICATOR | typeof INSIDE_INDICATOR;

type TouchListener = (touched: NativeView) => void;

type TouchRecorder = {
  recordTouch: TouchListener;
  subscribe: (listener: TouchListener) => () => void;
};

const TouchContext = createContext<TouchRecorder>({
  recordTouch: () => {
    throw new Error('OutsideAlerter should be mounted to set handle click outside event');
  },
  subscribe: () => () => {},
});

// Listeners instead of a context value: a touch draws again only the components whose answer
// changes, not every one that watches.
function createTouchRecorder(): TouchRecorder {
  const listeners = new Set<TouchListener>();
  let lastTouched: NativeView | undefined;
  return {
    recordTouch: (touched) => {
      if (touched === lastTouched) {
        return;
      }
      lastTouched = touched;
      for (const listener of [...listeners]) {
        listener(touched);
      }
    },
    subscribe: (listener) => {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
  };
}

export function OutsideAlerterProvider({ children }: { children?: ReactNode }) {
  const recorder = useMemo(createTouchRecorder, []);
  const touchHandler = useMemo(
    () => ({
      [touchStartEvent]: (event: { target: unknown }) =>
        recorder.recordTouch(event.target as NativeView),
    }),
    [recorder],
  );
  return (
    <TouchContext.Provider value={recorder}>
      <View style={styles.container} {...touchHandler}>
        {children}
      </View>
    </TouchContext.Provider>
  );
}

export function useTouchRecorder(): TouchRecorder {
  return useContext(TouchContext);
}

/** Tells whether the last touch fell inside the view of `wrapperRef`; nothing before a touch. */
export function useClickOutside({
  wrapperRef,
}: {
  wrapperRef: RefObject<any>;
}): TouchPlace | undefined {
  const { subscribe } = useTouchRecorder();
  const [place, setPlace] = useState<TouchPlace>();

  useEffect(
    () =>
      subscribe((touched) => {
        const wrapper: NativeView | null = wrapperRef.current;
        if (wrapper == null) {
          setPlace(undefined);
        } else {
          setPlace(isViewWithin(wrapper, touched) ? INSIDE_INDICATOR : OUTSIDE_INDICATOR);
        }
      }),
    [subscribe, wrapperRef],
  );

  return place;
}

const styles = StyleSheet.create({
  container: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, elevation: -1 },
});
