import { useSyncExternalStore } from 'react';
import { Subscribers } from '../values/Subscribers';
import { useScreenKey } from './useScreenKey';

/** The screens of which something holds, whatever is drawn anew in them meanwhile. */
export class ScreenSet {
  private keys: (string | undefined)[] = [];
  private changes = new Subscribers<void>();

  /** Several may add one screen. Gives the function that takes them out again. */
  add(...added: (string | undefined)[]): () => void {
    this.keys.push(...added);
    this.changes.notify();
    return () => {
      for (const key of added) this.keys.splice(this.keys.indexOf(key), 1);
      this.changes.notify();
    };
  }

  has = (key: string | undefined) => this.keys.includes(key);

  register = (onChange: () => void) => this.changes.add(onChange);
}

/** Whether the caller's screen is in the set. */
export function useIsScreenIn({ register, has }: ScreenSet): boolean {
  const key = useScreenKey();
  return useSyncExternalStore(register, () => has(key));
}
