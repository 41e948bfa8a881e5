import { useCallback } from 'react';
import { httpApiProvider } from '../server/HttpApiProvider';
import { useAnswer } from '../server/useAnswer';
import { Anomaly, type AnomalyCheck } from './Anomaly';

export type CheckedObject = {
  /** The server's short name of the record's kind, as "expense". */
  objectName: string;
  objectId: number;
  /** Another one asks again: what was wrong may have been put right. */
  occasion?: unknown;
};

type CheckGroup = { checks?: AnomalyCheck[] | null };
type Checks = CheckGroup & { otherChecks?: CheckGroup[] | null };

const NO_CHECKS: AnomalyCheck[] = [];

export const fetchAnomalies = ({ objectName, objectId }: CheckedObject) =>
  httpApiProvider.get({ url: `ws/yav/${objectName}/check/${objectId}` });

export const getOwnChecks = ({ checks }: Checks) => checks ?? NO_CHECKS;

export const getAllChecks = (found: Checks) =>
  [found, ...(found.otherChecks ?? [])].flatMap(getOwnChecks);

/** What the server's checks say of a record; nothing while it can't be asked. */
export function useAnomalies(
  { objectName, objectId, occasion }: CheckedObject,
  getChecks: (found: Checks) => AnomalyCheck[],
): AnomalyCheck[] {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the occasion asks for the same again.
  const ask = useCallback(async () => {
    const { data } = await fetchAnomalies({ objectName, objectId });
    return { objectId, found: Anomaly.sortType(getChecks(data?.object ?? {})) };
  }, [objectName, objectId, getChecks, occasion]);
  const { answer } = useAnswer(ask, { keepsEarlier: true });
  return answer?.objectId === objectId ? answer.found : NO_CHECKS;
}
