import { formatDate, incrementDate } from '@yav/core';
import { useCallback, useEffect, useRef, useState } from 'react';
import type { ProjectRecord } from '../projects/ProjectRecord';
import type { DatedActivity } from './Activity';
import { readActivities } from './readActivities';
import { previousProjectActivity } from './reportingApi';

type History = {
  activities: DatedActivity[];
  /** What is being read: the latest month, or an earlier one. */
  reading: 'latest' | 'earlier' | null;
  isComplete: boolean;
  hasFailed: boolean;
};

const UNREAD: History = { activities: [], reading: 'latest', isComplete: false, hasFailed: false };

function getMonthBefore(date: Date) {
  const before = new Date(date);
  before.setMonth(before.getMonth() - 1);
  return before;
}

/** What has happened in a project, month by month back to its creation. */
export function useActivityHistory({ id: projectId, createdOn }: ProjectRecord) {
  const [history, setHistory] = useState(UNREAD);
  const nextStart = useRef(new Date());
  /** What an earlier read answers late is dropped. */
  const newestRead = useRef(0);

  const fetchData = useCallback(
    async (page: number) => {
      newestRead.current += 1;
      const read = newestRead.current;
      const isLatest = page === 0;
      let start = isLatest ? incrementDate(new Date(), 1) : nextStart.current;
      setHistory(({ activities, isComplete }) => ({
        activities,
        isComplete,
        reading: isLatest ? 'latest' : 'earlier',
        hasFailed: false,
      }));
      try {
        for (;;) {
          const reply = await previousProjectActivity({
            projectId,
            startDate: formatDate(start, 'MM/DD/YYYY'),
          });
          if (read !== newestRead.current) return;
          const found = readActivities(reply.data);
          const isComplete = !(createdOn && start >= new Date(createdOn));
          start = getMonthBefore(start);
          nextStart.current = start;
          // Months in which nothing happened are passed over.
          if (found.length === 0 && !isComplete) continue;
          setHistory(({ activities }) => ({
            activities: isLatest ? found : [...activities, ...found],
            reading: null,
            isComplete,
            hasFailed: false,
          }));
          return;
        }
      } catch (failure) {
        if (read !== newestRead.current) return;
        console.error('The activities of the project cannot be read:', failure);
        setHistory((before) => ({ ...before, reading: null, isComplete: true, hasFailed: true }));
      }
    },
    [projectId, createdOn],
  );

  useEffect(
    () => () => {
      newestRead.current += 1;
    },
    [],
  );

  return { ...history, fetchData };
}
