import { type ComponentRef, useCallback, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import type { Reveal } from '../config/RevealContext';

/** A field with its title. */
const FIELD_HEIGHT = 72;

/** What a scroll view needs to bring into sight what opens in it. */
export function useRevealingScroll() {
  const ref = useRef<ComponentRef<typeof ScrollView>>(null);
  const offset = useRef(0);
  const onScroll = useCallback(({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    offset.current = nativeEvent.contentOffset.y;
  }, []);
  const reveal = useCallback<Reveal>((view) => {
    const scrollView = ref.current;
    scrollView?.getNativeScrollRef()?.measureInWindow((_x, top, _width, height) => {
      view.measureInWindow((_viewX, viewTop, _viewWidth, viewHeight) => {
        const hidden = viewTop + viewHeight - (top + height);
        const farthest = viewTop - top - FIELD_HEIGHT;
        // What has closed further up may have taken the view along, out of sight.
        const distance = viewTop < top ? farthest : Math.max(0, Math.min(hidden, farthest));
        if (distance !== 0) scrollView.scrollTo({ y: Math.max(0, offset.current + distance) });
      });
    });
  }, []);
  return { reveal, scroll: { ref, onScroll, scrollEventThrottle: 16 } };
}
