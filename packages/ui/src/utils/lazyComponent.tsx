import { type ComponentType, type ReactNode, useEffect, useState } from 'react';

type Source<Props> = {
  load: () => Promise<ComponentType<Props>>;
  loaded?: ComponentType<Props>;
};

type LazyComponentProps<Props> = {
  source: Source<Props>;
  placeholder: ReactNode;
  props: Props;
};

/** React's own `lazy` remembers a failed load for good; here the next drawing tries again. */
function LazyComponent<Props extends object>({
  source,
  placeholder,
  props,
}: LazyComponentProps<Props>) {
  const [Loaded, setLoaded] = useState(() => source.loaded);
  const [failure, setFailure] = useState<{ cause: unknown }>();

  useEffect(() => {
    if (Loaded) return;
    source.load().then(
      (component) => setLoaded(() => component),
      (cause) => setFailure({ cause }),
    );
  }, [Loaded, source]);

  if (failure) throw failure.cause;
  return Loaded ? <Loaded {...props} /> : placeholder;
}

export type LazilyLoaded<Props> = ComponentType<Props> & {
  /** Loads the code before it is needed, so that the component is drawn at once. */
  preload: () => Promise<unknown>;
};

/**
 * A component whose code is loaded when it is first drawn; until then the placeholder stands there:
 * `lazyComponent(async () => (await import('./file')).Name)`.
 */
export function lazyComponent<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  placeholder: ReactNode = null,
): LazilyLoaded<Props> {
  const source: Source<Props> = {
    load: async () => {
      source.loaded = await load();
      return source.loaded;
    },
  };
  const draw = (props: Props) => (
    <LazyComponent source={source} placeholder={placeholder} props={props} />
  );
  return Object.assign(draw, { preload: source.load });
}
