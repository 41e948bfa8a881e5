import { Screen } from '@yav/ui';
import { type ComponentType, useEffect, useState } from 'react';

/**
 * A screen whose code is loaded when it is first opened:
 * `lazyScreen(() => import('./XScreen'), 'XScreen')`.
 *
 * React's own `lazy` remembers a failed load for good; here the next opening tries again.
 */
export function lazyScreen<Name extends string, Props extends object>(
  load: () => Promise<Record<Name, ComponentType<Props>>>,
  name: Name,
): ComponentType<Props> {
  let loadedScreen: ComponentType<Props> | undefined;

  // biome-ignore lint/correctness/noComponentHookFactories: made once for each screen of a module.
  return function LazyScreen(props: Props) {
    const [LoadedScreen, setLoadedScreen] = useState(() => loadedScreen);
    const [failure, setFailure] = useState<{ cause: unknown }>();

    useEffect(() => {
      if (LoadedScreen) return;
      load().then(
        (file) => {
          loadedScreen = file[name];
          setLoadedScreen(() => file[name]);
        },
        (cause) => setFailure({ cause }),
      );
    }, [LoadedScreen]);

    if (failure) throw failure.cause;
    return LoadedScreen ? <LoadedScreen {...props} /> : <Screen loading />;
  };
}
