/**
 * Runs the modules' header hooks as part of the calling component. The list must be the same for
 * the component's whole life.
 */
export function useHeaderRegisters(headerRegisters: (() => void)[]) {
  // biome-ignore lint/correctness/useHookAtTopLevel: the list never changes, so neither does the order.
  for (const useHeaderRegister of headerRegisters) useHeaderRegister();
}
