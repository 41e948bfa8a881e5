import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { useDispatch } from '../store/useDispatch';
import { useSelector } from '../store/useSelector';
import { isEmpty } from '../values/records';
import type { RecordData } from './formRecordApi';
import { clearRecord } from './formSlice';
import { isSameRecord } from './isSameRecord';
import { useEditedRecord } from './useEditedRecord';

type Defaults = { defaultValue?: RecordData | null; creationDefaultValue?: RecordData | null };
type FormRecordOptions = Defaults & {
  modelName?: string;
  isCustom: boolean;
  /** Must keep its identity. */
  onFreshStart?: () => void;
};

const NO_RECORD: RecordData = {};

const getId = (record?: RecordData | null) => (record?.id == null ? null : String(record.id));

/** What the form starts with, or with `isNew` a further record. */
const getStart = ({ defaultValue, creationDefaultValue }: Defaults, isNew = false) =>
  (isNew && getId(defaultValue) !== null ? null : defaultValue) ??
  creationDefaultValue ??
  NO_RECORD;

/** The record that a form edits, as it follows its defaults and the server's answers. */
export function useFormRecord({
  modelName,
  isCustom,
  defaultValue,
  creationDefaultValue,
  onFreshStart,
}: FormRecordOptions) {
  const dispatch = useDispatch();
  const defaults = useRef<Defaults>({ defaultValue, creationDefaultValue });
  const edited = useEditedRecord(() => getStart(defaults.current));
  const { record, base, getRecord, getBase, setRecord, open, renew, noteSent, noteEnd } = edited;
  /** The user has asked for a new record in the place of the stored one. */
  const isFurther = useRef(false);
  const lastOpening = useRef(0);
  const [opening, setOpening] = useState(0);
  const startAfresh = useCallback(
    (start: RecordData) => {
      open(start);
      onFreshStart?.();
      lastOpening.current += 1;
      setOpening(lastOpening.current);
    },
    [open, onFreshStart],
  );

  useEffect(() => {
    const last = defaults.current;
    const next = { defaultValue, creationDefaultValue };
    defaults.current = next;
    if (getId(defaultValue) !== getId(last.defaultValue)) {
      isFurther.current = false;
      // A creation has become a stored record, or another one has come, whose fields start anew.
      (getId(last.defaultValue) === null ? open : startAfresh)(getStart(next));
      return;
    }
    const start = getStart(next, isFurther.current);
    if (start !== getStart(last, isFurther.current)) renew(start);
  }, [defaultValue, creationDefaultValue, open, renew, startAfresh]);

  // Forms lie on top of each other: an answer counts only for the record that it is about.
  const answer = useSelector(({ form }) =>
    form.modelName === modelName ? form.record : NO_RECORD,
  );
  const lastAnswer = useRef(answer);
  useEffect(() => {
    if (answer === lastAnswer.current) return;
    lastAnswer.current = answer;
    const id = getId(answer);
    if (id !== null && id === getId(getRecord())) renew(answer);
  }, [answer, getRecord, renew]);

  useEffect(() => {
    if (!isEmpty(lastAnswer.current)) dispatch(clearRecord());
  }, [dispatch]);

  const isCreation = !isCustom && record.id == null;
  const isDirty = useMemo(
    () => isCreation || !isSameRecord(base, record),
    [isCreation, base, record],
  );

  const startNewRecord = useCallback(() => {
    isFurther.current = true;
    startAfresh(defaults.current.creationDefaultValue ?? NO_RECORD);
  }, [startAfresh]);
  const resetRecord = useCallback(() => {
    const isNew = !isCustom && getRecord().id == null;
    startAfresh(isNew ? getStart(defaults.current, true) : getBase());
  }, [isCustom, getRecord, getBase, startAfresh]);

  return {
    record,
    hasEdits: edited.hasEdits,
    getRecord,
    getBase,
    setRecord,
    noteSent,
    noteEnd,
    noteProposal: edited.noteProposal,
    isCreation,
    isDirty,
    /** Another one each time that the form starts afresh: with another record, or after a reset. */
    opening,
    isCurrent: useCallback((earlier: number) => earlier === lastOpening.current, []),
    startNewRecord,
    resetRecord,
  };
}
