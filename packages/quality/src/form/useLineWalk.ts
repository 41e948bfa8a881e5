import {
  type ServerRecord,
  useNavigation,
  useRecordsOf,
  useStoredRecord,
  useTypes,
  watchSession,
} from '@yav/core';
import { useLayoutEffect, useMemo, useRef, useState } from 'react';
import { checkComformity } from '../sampleLines/checkComformity';
import {
  type ControlEntrySampleLineRecord,
  controlEntrySampleLineReducer,
} from '../sampleLines/controlEntrySampleLineSlice';
import type { FillingMethod } from './ControlEntry';
import { findLinePlace } from './findLinePlace';
import { useResultToast } from './useResultToast';

type Line = ControlEntrySampleLineRecord;

const { sampleLine, sampleLineOfEntryList } = controlEntrySampleLineReducer.places;

type WalkStart = { controlEntryId: number; selectedMode: FillingMethod; sampleId?: number };

/** Leads through the lines of an entry: by the user's steps, and on from each line that is judged. */
export function useLineWalk({ controlEntryId, selectedMode, sampleId }: WalkStart) {
  const navigation = useNavigation();
  const showResult = useResultToast();
  const notControlled = useTypes().ControlEntrySample?.resultSelect?.NotControlled;

  // An entry that is read again has the same lines.
  const entry = useMemo(() => ({ id: controlEntryId }), [controlEntryId]);
  const lines = useRecordsOf<Line>(sampleLineOfEntryList, entry);
  const [lineId, setLineId] = useState<number>();
  const place = findLinePlace(lines.rows, { selectedMode, lineId, sampleId });
  const shownId = place?.line.id;
  const { record: readLine, refresh } = useStoredRecord<Line>(sampleLine, shownId);

  // Steps and verdicts come a moment after their press: the walk may be further by then.
  const latest = useRef<{ place?: typeof place; readLine?: Line }>({});
  // At once with the drawing: later, it could undo a step taken since.
  useLayoutEffect(() => {
    latest.current = { place, readLine };
    return () => {
      latest.current = {};
    };
  });

  return {
    /** All lines of the entry. */
    lines,
    place,
    /** The line on the screen with its newest result, as soon as that is read. */
    readLine,
    goTo(step: 'previous' | 'next') {
      const { place: left, readLine: line } = latest.current;
      const target = left?.[step];
      if (!target) return;
      if (line && line.resultSelect === notControlled) showResult(notControlled);
      // The next press may come before this step is drawn.
      latest.current = { place: findLinePlace(lines.rows, { selectedMode, lineId: target.id }) };
      setLineId(target.id);
    },
    /** For a line that was saved; one that was not keeps its place and its values. */
    async judge(saved?: ServerRecord) {
      if (!saved) return;
      const isSameSession = watchSession();
      const result = await checkComformity({ object: saved });
      if (!isSameSession()) return;
      showResult(result);
      const judged = latest.current.place;
      if (judged?.line.id !== saved.id) return;
      if (judged?.next) setLineId(judged.next.id);
      else if (navigation.isFocused()) navigation.goBack();
      else refresh();
    },
  };
}

export type LineWalk = ReturnType<typeof useLineWalk>;
