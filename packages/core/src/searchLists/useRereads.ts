import { useState } from 'react';
import { useRefreshEffect } from '../screens/refreshes';
import { useReturnEffect } from '../screens/useReturnEffect';

/**
 * Counts how often the rows of a list were read again since the user had come back to them or had
 * refreshed them: what hangs on them may have changed, also where they are the same. `answered` is the
 * search that they answer, another object for each read.
 */
export function useRereads(answered: object | undefined) {
  const [cause, setCause] = useState<'return' | 'refresh' | null>(null);
  const [read, setRead] = useState({ answered, rereads: 0, refreshes: 0 });
  useReturnEffect(() => setCause((earlier) => earlier ?? 'return'));
  useRefreshEffect(() => setCause('refresh'));

  // Together with the rows, not after them: those that have changed ask by themselves, and only once.
  if (answered && answered !== read.answered) {
    setCause(null);
    setRead({
      answered,
      rereads: read.rereads + (cause ? 1 : 0),
      refreshes: read.refreshes + (cause === 'refresh' ? 1 : 0),
    });
  }
  return read;
}
