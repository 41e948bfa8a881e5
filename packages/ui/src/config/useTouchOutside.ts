import { type RefObject, useContext, useEffect } from 'react';
import { isViewWithin, type NativeView } from '../platform/touchedView';
import { useStableCallback } from '../utils/hooks';
import { TouchContext } from './OutsideAlerterProvider';

/**
 * Told of each touch outside the view when it begins, which is before the press that it becomes.
 * What the user opens or enters by the keyboard isn't touched, whatever was touched before.
 * With `takesPress` it becomes none: who closes a list doesn't mean the card that was touched for it.
 * A function, which must keep its identity, tells for which touched views.
 */
export function useTouchOutside(
  wrapperRef: RefObject<NativeView | null>,
  onTouch: () => void,
  { takesPress = false }: { takesPress?: boolean | ((touched: NativeView) => boolean) } = {},
): void {
  const { subscribe, takePresses } = useContext(TouchContext);
  const reportTouch = useStableCallback(onTouch);

  useEffect(
    () =>
      subscribe((touched) => {
        const wrapper = wrapperRef.current;
        if (wrapper != null && !isViewWithin(wrapper, touched)) {
          reportTouch();
        }
      }),
    [subscribe, wrapperRef, reportTouch],
  );

  useEffect(() => {
    if (!takesPress) return;
    return takePresses((touched) => {
      const wrapper = wrapperRef.current;
      const isOutside = wrapper != null && !isViewWithin(wrapper, touched);
      return isOutside && (takesPress === true || takesPress(touched));
    });
  }, [takesPress, takePresses, wrapperRef]);
}
