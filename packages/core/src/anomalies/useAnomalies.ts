import { useEffect, useState } from 'react';
import { httpApiProvider } from '../server/HttpApiProvider';
import { Anomaly, type AnomalyCheck } from './Anomaly';

export type CheckedObject = {
  /** The server's short name of the record's kind, as "expense". */
  objectName: string;
  objectId: number;
};

type Checks = { checks?: AnomalyCheck[]; otherChecks?: { checks?: AnomalyCheck[] }[] };

const NO_CHECKS: AnomalyCheck[] = [];

export const fetchAnomalies = ({ objectName, objectId }: CheckedObject) =>
  httpApiProvider.get({ url: `ws/yav/${objectName}/check/${objectId}` });

export const getOwnChecks = ({ checks = [] }: Checks) => checks;

export const getAllChecks = ({ checks = [], otherChecks = [] }: Checks) => [
  ...checks,
  ...otherChecks.flatMap((group) => group.checks ?? []),
];

/** What the server's checks say of a record; nothing while it can't be asked. */
export function useAnomalies(
  { objectName, objectId }: CheckedObject,
  getChecks: (found: Checks) => AnomalyCheck[],
): AnomalyCheck[] {
  const [anomalies, setAnomalies] = useState(NO_CHECKS);

  useEffect(() => {
    let isWanted = true;
    setAnomalies(NO_CHECKS);
    fetchAnomalies({ objectName, objectId })
      .then(({ data }) => {
        if (isWanted) setAnomalies(Anomaly.sortType(getChecks(data?.object ?? {})));
      })
      .catch(() => {});
    return () => {
      isWanted = false;
    };
  }, [objectName, objectId, getChecks]);

  return anomalies;
}
