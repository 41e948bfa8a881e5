import { type LooseRecord, type StoreAction, useDispatch, useIsFocused } from '@yav/core';
import { useEffect } from 'react';

/** What a picker in a form gets of the form's record. */
export type InForm = { objectState?: LooseRecord };

/**
 * Limits a picker by what its own form holds. The store keeps one limit for all forms, and another
 * drawer entry may have a form open too: whoever comes back finds his own again.
 */
export function useFormLimit<Value>(
  { objectState }: InForm,
  field: string,
  limitBy: (value: Value | null) => StoreAction,
) {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const isInForm = objectState !== undefined;
  const value: Value | null = objectState?.[field] ?? null;
  useEffect(() => {
    if (isInForm && isFocused) dispatch(limitBy(value));
  }, [dispatch, isInForm, isFocused, limitBy, value]);
}
