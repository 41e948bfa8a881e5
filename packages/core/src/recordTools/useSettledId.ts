import { useEffect, useState } from 'react';

const SETTLING_MS = 150;

/**
 * The id, once it has stood for a moment. A details screen opens while the store still holds the
 * record before: the header offers nothing of that one, and asks the server only about the new one.
 */
export function useSettledId<Id>(id: Id): Id | undefined {
  const [settledId, setSettledId] = useState<Id>();

  useEffect(() => {
    const timer = setTimeout(() => setSettledId(id), SETTLING_MS);
    return () => clearTimeout(timer);
  }, [id]);

  return settledId === id ? id : undefined;
}
