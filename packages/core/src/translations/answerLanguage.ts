import { useSyncExternalStore } from 'react';
import { Subscribers } from '../values/Subscribers';

const changes = new Subscribers<void>();
let count = 0;

/** The user has chosen another language: what the server has said is in the old one. */
export function noteLanguageChange() {
  count += 1;
  changes.notify();
}

const subscribe = (onChange: () => void) => changes.add(onChange);

/** How often the user has changed the language: answers with texts are asked again with each change. */
export const getLanguageChanges = () => count;

export const useLanguageChanges = () => useSyncExternalStore(subscribe, getLanguageChanges);
