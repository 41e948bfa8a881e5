import { NavigationContext } from '@react-navigation/native';
import { useStableCallback } from '@yav/ui';
import { useContext, useEffect } from 'react';
import { Subscribers } from '../values/Subscribers';

const followers = new Subscribers<void>();

/**
 * The user wants the screen in front as the server has it now: he has pulled it down, has pressed the
 * refresh of its header, or tries again what has failed.
 */
export const noteRefresh = () => followers.notify();

/** What such a press does. */
export const withRefresh =
  <Result>(read: () => Result) =>
  () => {
    noteRefresh();
    return read();
  };

/** Runs when the user refreshes this screen, before anything is read. */
export function useRefreshEffect(onRefresh: () => void) {
  const navigation = useContext(NavigationContext);
  const follow = useStableCallback(() => {
    if (navigation?.isFocused() !== false) onRefresh();
  });
  useEffect(() => followers.add(follow), [follow]);
}
