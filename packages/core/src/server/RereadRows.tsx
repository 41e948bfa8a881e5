import { useStableCallback } from '@yav/ui';
import {
  createContext,
  type ReactNode,
  useContext,
  useDeferredValue,
  useEffect,
  useRef,
  useState,
} from 'react';
import { Subscribers } from '../values/Subscribers';

const Followers = createContext<Subscribers<void> | null>(null);

/** Tells what hangs on the rows below that these were read again, without drawing them. */
export function RereadRows({ rereads, children }: { rereads?: number; children: ReactNode }) {
  const [followers] = useState(() => new Subscribers<void>());
  // With the rows, which are drawn a moment later: those that have changed ask by themselves.
  const drawn = useDeferredValue(rereads);
  const told = useRef(drawn);
  useEffect(() => {
    if (told.current === drawn) return;
    told.current = drawn;
    followers.notify();
  }, [followers, drawn]);
  return <Followers value={followers}>{children}</Followers>;
}

/** Runs when the list around has read its rows again; never outside of lists. */
export function useRereadEffect(onReread: () => void) {
  const followers = useContext(Followers);
  const follow = useStableCallback(onReread);
  useEffect(() => followers?.add(follow), [followers, follow]);
}
