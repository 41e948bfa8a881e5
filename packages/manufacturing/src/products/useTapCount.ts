import { useCallback, useEffect, useRef, useState } from 'react';
import { AppState } from 'react-native';

const PAUSE_MS = 2_000;

/**
 * Counts quick taps and sends them together: after a pause, or at once when the card goes away or the
 * user leaves the app. `count` holds those that the server doesn't know yet.
 */
export function useTapCount(send: (count: number) => unknown) {
  const [count, setCount] = useState(0);
  const waiting = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latestSend = useRef(send);
  useEffect(() => {
    latestSend.current = send;
  });

  const sendTaps = useCallback(async () => {
    clearTimeout(timer.current);
    const taps = waiting.current;
    if (taps === 0) return;
    waiting.current = 0;
    await latestSend.current(taps);
    setCount((all) => all - taps);
  }, []);

  const tap = useCallback(() => {
    waiting.current += 1;
    setCount((all) => all + 1);
    clearTimeout(timer.current);
    timer.current = setTimeout(sendTaps, PAUSE_MS);
  }, [sendTaps]);

  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') sendTaps();
    });
    return () => {
      subscription.remove();
      sendTaps();
    };
  }, [sendTaps]);

  return { count, tap, sendTaps };
}
