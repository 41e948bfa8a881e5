import { Screen, type ScreenProps } from '@yav/ui';
import { useEffect } from 'react';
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

  useEffect(() => {
    if (isFocused) fetcher();
  }, [isFocused, fetcher]);

  return isFocused && displayCondition ? <Screen {...screen} /> : null;
}
