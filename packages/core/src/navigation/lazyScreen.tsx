import { Screen } from '@yav/ui';
import { type ComponentType, useEffect, useState } from 'react';

type Load<Props> = () => Promise<{ default: ComponentType<Props> }>;

/**
 * A screen whose code is loaded when it is first opened:
 * `lazyScreen(() => import('./XScreen').then((file) => ({ default: file.XScreen })))`.
 *
 * React's own `lazy` remembers a failed load for good; here the next opening tries again.
 */
export function lazyScreen<Props extends object>(load: Load<Props>): ComponentType<Props> {
  let loadedScreen: ComponentType<Props> | undefined;

  return function LazyScreen(props: Props) {
    const [LoadedScreen, setLoadedScreen] = useState(() => loadedScreen);
    const [failure, setFailure] = useState<{ cause: unknown }>();

    useEffect(() => {
      if (LoadedScreen) return;
      load().then(
        (file) => {
          loadedScreen = file.default;
          setLoadedScreen(() => file.default);
        },
        (cause) => setFailure({ cause }),
      );
    }, [LoadedScreen]);

    if (failure) throw failure.cause;
    return LoadedScreen ? <LoadedScreen {...props} /> : <Screen loading />;
  };
}
