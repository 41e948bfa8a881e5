import { useSyncExternalStore } from 'react';
import type { FieldWork } from './FieldWork';

const neverChanges = () => () => {};
const areFree = () => false;

/** Whether a save has the values of the fields: a change would neither be in it nor outlive it. */
export const useAreFieldsTaken = (fieldWork: FieldWork | null): boolean =>
  useSyncExternalStore(
    fieldWork?.subscribe ?? neverChanges,
    fieldWork?.getAreFieldsTaken ?? areFree,
  );
