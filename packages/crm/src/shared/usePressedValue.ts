import { type StoreAction, useDispatch, useSaveOnce } from '@yav/core';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

/**
 * A value of a record that a single press writes. It shows at once, and gives way to what the server
 * has when the press has ended. `presses` counts those that have: as a `key` it resets a field that
 * keeps a choice of its own. While the record is read again no press counts: `style` shows it.
 */
export function usePressedValue<Value>(value: Value, write: (value: Value) => StoreAction) {
  const dispatch = useDispatch();
  const [pressed, setPressed] = useState<{ value: Value } | null>(null);
  const [presses, setPresses] = useState(0);
  const { save, isSaving } = useSaveOnce(async (next: Value) => {
    setPressed({ value: next });
    const completed = await dispatch(write(next));
    setPressed(null);
    return completed;
  });

  const press = async (next: Value) => {
    await save(next);
    setPresses((count) => count + 1);
  };
  const isHeldBack = isSaving && pressed === null;
  return {
    shown: pressed ? pressed.value : value,
    press,
    presses,
    style: isHeldBack ? styles.heldBack : undefined,
  };
}

const styles = StyleSheet.create({ heldBack: { opacity: 0.5 } });
