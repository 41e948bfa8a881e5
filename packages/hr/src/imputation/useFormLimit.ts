import { type InForm, type StoreAction, useDispatch, useEffectInFront } from '@yav/core';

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
  const isInForm = objectState !== undefined;
  const value: Value | null = objectState?.[field] ?? null;
  useEffectInFront(() => {
    if (isInForm) dispatch(limitBy(value));
  }, [dispatch, isInForm, limitBy, value]);
}
