import { useState } from 'react';
import type { RecordData } from './formRecordApi';
import { isSameRecord } from './isSameRecord';
import { moveEdits } from './moveEdits';

type Change = RecordData | ((current: RecordData) => RecordData);

/** `base` is the record without what the user has changed in it. */
type Edited = { record: RecordData; base: RecordData };

function createEditing(start: RecordData, show: (edited: Edited) => void) {
  // An action reads the record right after the press has ended the typing of a number: what was
  // drawn last doesn't hold that number yet.
  let edited: Edited = { record: start, base: start };
  let isSaving = false;
  let sent: RecordData | undefined;
  let saved: RecordData | undefined;
  let arrived: RecordData | undefined;

  const change = (next: Edited) => {
    edited = next;
    show(next);
  };

  /** Takes a newer state of the same record. What the user has changed and not saved stays. */
  function renew(next: RecordData) {
    if (isSaving) {
      // How much of the edits it holds is known once the save has ended.
      arrived = next;
      return;
    }
    // A read that was sent before the save may be answered after it, with the old version.
    const isAfterSave = saved && (next.version == null || next.version !== saved.version);
    const base = isAfterSave ? saved : edited.base;
    if (isAfterSave) saved = undefined;
    change({ record: moveEdits(edited.record, base, next), base: next });
  }

  return {
    getRecord: () => edited.record,
    getBase: () => edited.base,
    /** Whether the record holds what no save has taken. */
    hasEdits: () => !isSameRecord(saved ?? edited.base, edited.record),
    setRecord: (next: Change) =>
      change({ ...edited, record: typeof next === 'function' ? next(edited.record) : next }),
    /** A new record starts with the field's value: its user hasn't chosen that. */
    noteProposal: (key: string) => {
      const { record, base } = edited;
      if (record.id == null) change({ record, base: { ...base, [key]: record[key] } });
    },
    /** Starts afresh. */
    open: (next: RecordData) => {
      sent = undefined;
      saved = undefined;
      arrived = undefined;
      change({ record: next, base: next });
    },
    renew,
    noteSent: () => {
      isSaving = true;
      sent = edited.record;
    },
    noteEnd: (wasSaved: boolean) => {
      isSaving = false;
      if (wasSaved) saved = sent;
      const next = arrived;
      arrived = undefined;
      if (next) renew(next);
    },
  };
}

/** A record under the user's hands, while newer states of it may arrive from the server. */
export function useEditedRecord(getStart: () => RecordData) {
  const [edited, show] = useState<Edited>(() => {
    const start = getStart();
    return { record: start, base: start };
  });
  const [editing] = useState(() => createEditing(edited.record, show));
  return { ...edited, ...editing };
}
