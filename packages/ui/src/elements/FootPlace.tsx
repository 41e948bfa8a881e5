import { View, type ViewProps } from 'react-native';
import type { NativeView } from '../platform/touchedView';
import { footViews } from './footPlaces';

function keepView(view: NativeView | null) {
  if (!view) return;
  footViews.add(view);
  return () => {
    footViews.delete(view);
  };
}

/** Holds the main buttons at the foot of a screen: toasts leave it free. */
export const FootPlace = (props: ViewProps) => <View {...props} ref={keepView} />;
