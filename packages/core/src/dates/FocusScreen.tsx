import { Screen, type ScreenProps } from '@yav/ui';
import { useEffectInFront } from '../screens/useEffectInFront';
import { useIsFocused } from '../screens/useIsFocused';

type FocusScreenProps = Pick<
  ScreenProps,
  'loading' | 'fixedItems' | 'removeSpaceOnTop' | 'style' | 'children'
> & {
  /** Must keep its identity: another one fetches again. */
  fetcher: () => void;
  displayCondition?: boolean;
};

/** A screen that fetches its data each time it is shown, and draws nothing while it is not. */
export function FocusScreen({ fetcher, displayCondition = true, ...screen }: FocusScreenProps) {
  const isFocused = useIsFocused();

  useEffectInFront(() => {
    fetcher();
  }, [fetcher]);

  return isFocused && displayCondition ? <Screen {...screen} /> : null;
}
