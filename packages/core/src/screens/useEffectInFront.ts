import { NavigationContext } from '@react-navigation/native';
import { type DependencyList, type EffectCallback, useContext, useEffect } from 'react';
import { useIsFocused } from './useIsFocused';

/**
 * An effect that runs only while its screen is in front, and again when the user comes back. Whatever
 * writes to what several screens share (a slice, a registry) belongs here: with a plain effect, two
 * screens that each want their own there answer each other for ever.
 */
export function useEffectInFront(effect: EffectCallback, dependencies: DependencyList) {
  const navigation = useContext(NavigationContext);
  const isFocused = useIsFocused();

  // biome-ignore lint/correctness/useExhaustiveDependencies: the rest is the caller's.
  useEffect(() => {
    // A screen hears a frame late that it was left, and two that fight let no frame come.
    if (isFocused && navigation?.isFocused() !== false) return effect();
  }, [isFocused, navigation, ...dependencies]);
}
