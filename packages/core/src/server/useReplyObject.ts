import { useEffect, useState } from 'react';
import type { ServerReply } from './RestResponse';

type Ask = () => Promise<ServerReply | null | undefined>;

/**
 * The `object` that a service answers, for a card that shows a figure of its own. Asks again
 * whenever `ask`, which must keep its identity, is another one. Null before the reply, after a
 * failure (nobody is told), and without `ask`.
 */
export function useReplyObject<Answer>(ask: Ask | null): Answer | null {
  const [known, setKnown] = useState<{ ask: Ask; object: Answer | null } | null>(null);

  useEffect(() => {
    if (!ask) return;
    let isWanted = true;
    const keep = (object: Answer | null) => {
      if (isWanted) setKnown({ ask, object });
    };
    ask().then(
      (reply) => keep(reply?.data?.object ?? null),
      () => keep(null),
    );
    return () => {
      isWanted = false;
    };
  }, [ask]);

  return known?.ask === ask ? (known?.object ?? null) : null;
}
