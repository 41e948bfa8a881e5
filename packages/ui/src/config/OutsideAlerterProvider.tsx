import { createContext, type ReactNode, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { NativeView } from '../platform/touchedView';
import { touchStartEvent } from '../platform/touchStartEvent';

type TouchListener = (touched: NativeView) => void;

type TouchRecorder = {
  recordTouch: TouchListener;
  subscribe: (listener: TouchListener) => () => void;
};

export const TouchContext = createContext<TouchRecorder>({
  recordTouch: () => {
    throw new Error('OutsideAlerter should be mounted to set handle click outside event');
  },
  subscribe: () => () => {},
});

// Listeners instead of a context value: a touch draws again only the components whose answer
// changes, not every one that watches.
function createTouchRecorder(): TouchRecorder {
  const listeners = new Set<TouchListener>();
  return {
    recordTouch: (touched) => {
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

const styles = StyleSheet.create({
  container: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, elevation: -1 },
});
