import { type ServerRecord, type StoreAction, useDispatch, useIsFocused } from '@yav/core';
import { useEffect } from 'react';

/** What a picker in a form gets of the form's record. */
export type InForm = { objectState?: Record<string, ServerRecord | null | undefined> };

/**
 * Limits a picker by what its own form holds. The store keeps one limit for all forms, and another
 * drawer entry may have a form open too: whoever comes back finds his own again.
 */
export function useFormLimit(
  { objectState }: InForm,
  field: string,
  limitBy: (record: ServerRecord | null) => StoreAction,
) {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const isInForm = objectState !== undefined;
  const record = objectState?.[field] ?? null;
  useEffect(() => {
    if (isInForm && isFocused) dispatch(limitBy(record));
  }, [dispatch, isInForm, isFocused, limitBy, record]);
}
