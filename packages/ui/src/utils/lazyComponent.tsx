import { type ComponentType, type ReactNode, useEffect, useState } from 'react';

type Source<Props> = {
  load: () => Promise<ComponentType<Props>>;
  loaded?: ComponentType<Props>;
};

type LazyComponentProps = { source: Source<any>; placeholder: ReactNode; props: object };

/** React's own `lazy` remembers a failed load for good; here the next drawing tries again. */
function LazyComponent({ source, placeholder, props }: LazyComponentProps) {
  const [Loaded, setLoaded] = useState(() => source.loaded);
  const [failure, setFailure] = useState<{ cause: unknown }>();

  useEffect(() => {
    if (Loaded) return;
    source.load().then(
      (component) => {
        source.loaded = component;
        setLoaded(() => component);
      },
      (cause) => setFailure({ cause }),
    );
  }, [Loaded, source]);

  if (failure) throw failure.cause;
  return Loaded ? <Loaded {...props} /> : placeholder;
}

/**
 * A component whose code is loaded when it is first drawn; until then the placeholder stands there:
 * `lazyComponent(async () => (await import('./file')).Name)`.
 */
export function lazyComponent<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  placeholder: ReactNode = null,
): ComponentType<Props> {
  const source: Source<Props> = { load };
  return (props) => <LazyComponent source={source} placeholder={placeholder} props={props} />;
}
