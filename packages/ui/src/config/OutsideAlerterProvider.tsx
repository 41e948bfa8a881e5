/*
 * Spreads word of touches through a context. The provider hands its recorder to createTouchProps
 * and puts the resulting props on a View that fills its parent. recordTouch keeps the touch in
 * touchedPlace, then calls the subscribed listeners; takers are asked apart from them, through
 * isPressTaken, whether a press is taken.
 */
import { createContext, type ReactNode, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { NativeView, Point } from '../platform/touchedView';
import { createTouchProps } from '../platform/touchProps';
import { keepTouch } from './touchedPlace';

type TouchListener = (touched: NativeView) => void;

type TouchRecorder = {
  recordTouch: (touched: NativeView, finger?: Point) => void;
  subscribe: (listener: TouchListener) => () => void;
  /** While it answers true for a touched view, no press comes of the touch. */
  takePresses: (isTaken: (touched: NativeView) => boolean) => () => void;
};

export const TouchContext = createContext<TouchRecorder>({
  recordTouch: () => {
    throw new Error('OutsideAlerter should be mounted to set handle click outside event');
  },
  subscribe: () => () => {},
  takePresses: () => () => {},
});

// Listeners instead of a context value: a touch draws again only the components whose answer
// changes, not every one that watches.
function createTouchRecorder() {
  const listeners = new Set<TouchListener>();
  const takers = new Set<(touched: NativeView) => boolean>();
  // The returned function removes the entry, in the shape that an effect's cleanup needs. A Set
  // holds the same function once, however often it is added, so the first removal ends it.
  const addTo =
    <Entry,>(entries: Set<Entry>) =>
    (entry: Entry) => {
      entries.add(entry);
      return () => {
        entries.delete(entry);
      };
    };
  return {
    recordTouch: (touched: NativeView, finger?: Point) => {
      // Comes first, so that a listener that reads the touched place or time finds this touch and
      // not the one before.
      keepTouch(touched, finger);
      // Goes over a copy: a listener added while a touch is being told hears only the next one.
      for (const listener of [...listeners]) {
        listener(touched);
      }
    },
    subscribe: addTo(listeners),
    takePresses: addTo(takers),
    isPressTaken: (touched: NativeView) => [...takers].some((isTaken) => isTaken(touched)),
  };
}

export function OutsideAlerterProvider({ children }: { children?: ReactNode }) {
  const recorder = useMemo(createTouchRecorder, []);
  const touchProps = useMemo(() => createTouchProps(recorder), [recorder]);
  return (
    <TouchContext.Provider value={recorder}>
      <View style={styles.container} {...touchProps}>
        {children}
      </View>
    </TouchContext.Provider>
  );
}

const styles = StyleSheet.create({
  container: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, elevation: -1 },
});
