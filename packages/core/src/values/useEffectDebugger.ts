import { type DependencyList, type EffectCallback, useEffect, useRef } from 'react';

/** In development: tells which dependency made an effect run again. */
export function useEffectDebugger(
  effect: EffectCallback,
  dependencies: DependencyList,
  names: string[] = [],
) {
  const previous = useRef<DependencyList>([]);
  const changed = dependencies.flatMap((after, index) => {
    const before = previous.current[index];
    return after === before ? [] : [[names[index] ?? index, { before, after }]];
  });
  previous.current = dependencies;

  if (changed.length > 0) console.log('[use-effect-debugger] ', Object.fromEntries(changed));
  // biome-ignore lint/correctness/useExhaustiveDependencies: they are the caller's.
  useEffect(effect, dependencies);
}
