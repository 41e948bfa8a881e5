import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { useDispatch } from '../store/useDispatch';
import { useSelector } from '../store/useSelector';
import type { RecordData } from './formRecordApi';
import { clearRecord } from './formSlice';
import { isSameRecord } from './isSameRecord';
import { moveEdits } from './moveEdits';

type Defaults = { defaultValue?: RecordData | null; creationDefaultValue?: RecordData | null };
type FormRecordOptions = Defaults & { modelName?: string; isCustom: boolean };

const NO_RECORD: RecordData = {};

const isSameId = (first?: RecordData | null, second?: RecordData | null) =>
  first?.id != null && String(first.id) === String(second?.id);

/** The record that a form edits, as it follows its defaults and the server's answers. */
export function useFormRecord({
  modelName,
  isCustom,
  defaultValue,
  creationDefaultValue,
}: FormRecordOptions) {
  const dispatch = useDispatch();
  const [record, showRecord] = useState(() => defaultValue ?? creationDefaultValue ?? NO_RECORD);
  const [storedRecord, setStoredRecord] = useState(defaultValue);

  // An action reads the record right after the press has ended the typing of a number: what was
  // drawn last doesn't hold that number yet.
  const latestRecord = useRef(record);
  const getRecord = useCallback(() => latestRecord.current, []);
  const setRecord = useCallback((next: RecordData | ((current: RecordData) => RecordData)) => {
    latestRecord.current = typeof next === 'function' ? next(latestRecord.current) : next;
    showRecord(latestRecord.current);
  }, []);

  /** What the form held when a save was sent; after a refusal, what the server was known to hold. */
  const sentRecord = useRef<RecordData>(undefined);
  const save = useRef<'none' | 'running' | 'refused'>('none');
  const arrivedDefault = useRef<RecordData>(undefined);

  /** Edits made since `base` stay; without it the new default replaces them. */
  const followDefault = useCallback(
    (next: RecordData, base?: RecordData) => {
      save.current = 'none';
      const shown = base ? moveEdits(latestRecord.current, base, next) : next;
      if (!isSameRecord(latestRecord.current, shown)) setRecord(shown);
    },
    [setRecord],
  );

  const lastDefaults = useRef<Defaults>({ defaultValue, creationDefaultValue });
  useEffect(() => {
    const last = lastDefaults.current;
    lastDefaults.current = { defaultValue, creationDefaultValue };

    if ((defaultValue ?? null) !== (last.defaultValue ?? null)) {
      const isSame = isSameId(defaultValue, latestRecord.current);
      if (isSame && save.current === 'running') {
        // Whether it may replace what was typed is known once the save has ended.
        arrivedDefault.current = defaultValue ?? undefined;
        return;
      }
      setStoredRecord(defaultValue);
      followDefault(
        defaultValue ?? creationDefaultValue ?? NO_RECORD,
        isSame && save.current === 'refused' ? sentRecord.current : undefined,
      );
    } else if (defaultValue == null && creationDefaultValue !== last.creationDefaultValue) {
      // Creation values may arrive while the user types already.
      setRecord((current) =>
        moveEdits(current, last.creationDefaultValue, creationDefaultValue ?? NO_RECORD),
      );
    }
  }, [defaultValue, creationDefaultValue, setRecord, followDefault]);

  const noteSent = useCallback(() => {
    sentRecord.current = latestRecord.current;
    save.current = 'running';
  }, []);

  /** After a refusal all that was typed stays, also over a newer state of the record. */
  const noteEnd = (wasRefused: boolean) => {
    if (wasRefused) sentRecord.current = storedRecord ?? undefined;
    save.current = wasRefused ? 'refused' : 'none';
    const next = arrivedDefault.current;
    if (!next) return;
    arrivedDefault.current = undefined;
    setStoredRecord(next);
    followDefault(next, sentRecord.current);
  };

  // Forms lie on top of each other: an answer counts only for the record that it is about.
  const answer = useSelector(({ form }) =>
    form.modelName === modelName ? form.record : NO_RECORD,
  );
  const lastAnswer = useRef(answer);
  useEffect(() => {
    if (answer === lastAnswer.current) return;
    lastAnswer.current = answer;
    if (!isSameId(answer, latestRecord.current)) return;
    setStoredRecord(answer);
    setRecord((current) => moveEdits(current, sentRecord.current ?? current, answer));
    sentRecord.current = undefined;
  }, [answer, setRecord]);

  useEffect(() => {
    dispatch(clearRecord());
  }, [dispatch]);

  const isCreation = !isCustom && record.id == null;
  const isDirty = useMemo(
    () => isCreation || !isSameRecord(storedRecord, record),
    [isCreation, storedRecord, record],
  );

  const startNewRecord = useCallback(
    () => setRecord(creationDefaultValue ?? NO_RECORD),
    [creationDefaultValue, setRecord],
  );
  const resetRecord = useCallback(() => {
    const isNew = !isCustom && latestRecord.current.id == null;
    setRecord((isNew ? creationDefaultValue : storedRecord) ?? NO_RECORD);
  }, [isCustom, creationDefaultValue, storedRecord, setRecord]);

  return {
    record,
    getRecord,
    setRecord,
    noteSent,
    noteEnd,
    isCreation,
    isDirty,
    startNewRecord,
    resetRecord,
  };
}
