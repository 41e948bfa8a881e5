import { useEffect, useState } from 'react';

type Check = () => Promise<boolean>;

/**
 * What the server says about a record: false until it answers, and when it can't be asked. The
 * check must keep its identity; another one is another question.
 */
export function useServerCheck(check: Check | null): boolean {
  const [passedCheck, setPassedCheck] = useState<Check | null>(null);

  useEffect(() => {
    if (!check) return;
    let isCurrent = true;
    check().then(
      (hasPassed) => {
        if (isCurrent && hasPassed) setPassedCheck(() => check);
      },
      () => {},
    );
    return () => {
      isCurrent = false;
    };
  }, [check]);

  return check !== null && passedCheck === check;
}
