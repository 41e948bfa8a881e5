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
  const underWay = useRef<Promise<void>>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latestSend = useRef(send);
  useEffect(() => {
    latestSend.current = send;
  });

  /** Gives the promise of all that was tapped. */
  const sendTaps = useCallback(() => {
    clearTimeout(timer.current);
    const taps = waiting.current;
    if (taps === 0) return underWay.current;
    waiting.current = 0;
    const send = async () => {
      await latestSend.current(taps);
      setCount((all) => all - taps);
    };
    underWay.current = send();
    return underWay.current;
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
