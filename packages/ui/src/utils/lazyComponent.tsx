import { type ComponentType, type ReactNode, useEffect, useState } from 'react';

type Source<Props> = {
  load: () => Promise<ComponentType<Props>>;
  loaded?: ComponentType<Props>;
};

/** Stands in the place of a component whose code could not be fetched. */
type FailureComponent = ComponentType<{ onRetry: () => void }>;

type LazyComponentProps<Props> = {
  source: Source<Props>;
  placeholder: ReactNode;
  Failure?: FailureComponent;
  props: Props;
};

/** Without a network a browser can't fetch the code. Any other failure is one of the code itself. */
const isUnreachable = (cause: unknown) => (cause as Error | null)?.name === 'AsyncRequireError';

/** React's own `lazy` remembers a failed load for good; here the next drawing tries again. */
function LazyComponent<Props extends object>({
  source,
  placeholder,
  Failure,
  props,
}: LazyComponentProps<Props>) {
  const [Loaded, setLoaded] = useState(() => source.loaded);
  const [failure, setFailure] = useState<{ cause: unknown }>();

  useEffect(() => {
    if (Loaded || failure) return;
    source.load().then(
      (component) => setLoaded(() => component),
      (cause) => setFailure({ cause }),
    );
  }, [Loaded, failure, source]);

  if (failure && Failure && isUnreachable(failure.cause)) {
    return <Failure onRetry={() => setFailure(undefined)} />;
  }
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
  Failure?: FailureComponent,
): LazilyLoaded<Props> {
  const source: Source<Props> = {
    load: async () => {
      source.loaded = await load();
      return source.loaded;
    },
  };
  const Lazy = (props: Props) => (
    <LazyComponent source={source} placeholder={placeholder} Failure={Failure} props={props} />
  );
  return Object.assign(Lazy, { preload: source.load });
}
