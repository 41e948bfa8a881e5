import { useStableCallback } from '@yav/ui';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { noteWrite } from '../server/writesUnderWay';
import { type StoreAction, useDispatch } from './useDispatch';
import { useSaveOnce } from './useSaveOnce';

type Press<Value> = { value: Value; endWrite: () => void };

/**
 * A value of a record that a single press writes. It shows at once, and gives way to what the server
 * has when it is written. Where the record is being read or written, the last press waits for that;
 * it is written all the same when its screen is left.
 */
export function usePressedValue<Value>(value: Value, write: (value: Value) => StoreAction) {
  const dispatch = useDispatch();
  const [pressed, setPressed] = useState<Press<Value> | null>(null);
  const waiting = useRef<Press<Value>>(undefined);

  const send = useStableCallback(async (sent: Press<Value>) => {
    waiting.current = undefined;
    await dispatch(write(sent.value));
    sent.endWrite();
    // Refused or not, the user sees what the server has, unless another press has followed.
    setPressed((latest) => (latest === sent ? null : latest));
  });
  const sendWaiting = useStableCallback(async () => waiting.current && send(waiting.current));
  const { save, isSaving } = useSaveOnce(sendWaiting);
  useEffect(() => {
    if (pressed && pressed === waiting.current && !isSaving) void save();
  }, [pressed, isSaving, save]);
  // A layout effect: a menu that was left runs the clean-up of no other kind.
  useLayoutEffect(() => () => void sendWaiting(), [sendWaiting]);

  const press = useStableCallback((next: Value) => {
    waiting.current?.endWrite();
    waiting.current = { value: next, endWrite: noteWrite(async () => sendWaiting()) };
    setPressed(waiting.current);
  });
  return { shown: pressed ? pressed.value : value, press };
}
