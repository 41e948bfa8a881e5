import { type StoreAction, useDispatch, useSaveOnce } from '@yav/core';
import { useEffect, useState } from 'react';

/**
 * A value of a record that a single press writes. It shows at once, and gives way to what the server
 * has when it is written. A press that corrects the one before is written after it. While the record
 * is read again no press counts: `isHeldBack` tells it, and `misses`, as a `key`, resets a field that
 * keeps a choice of its own.
 */
export function usePressedValue<Value>(value: Value, write: (value: Value) => StoreAction) {
  const dispatch = useDispatch();
  const [pressed, setPressed] = useState<{ value: Value } | null>(null);
  const [misses, setMisses] = useState(0);
  const { save, isSaving } = useSaveOnce(async (sent: { value: Value }) => {
    await dispatch(write(sent.value));
    // Refused or not, the user sees what the server has, unless another press has followed.
    setPressed((latest) => (latest === sent ? null : latest));
  });
  useEffect(() => {
    if (pressed && !isSaving) void save(pressed);
  }, [pressed, isSaving, save]);

  const isHeldBack = isSaving && pressed === null;
  const press = (next: Value) => {
    if (isHeldBack) setMisses((count) => count + 1);
    else setPressed({ value: next });
  };
  return {
    shown: pressed ? pressed.value : value,
    press,
    misses,
    isHeldBack,
  };
}
