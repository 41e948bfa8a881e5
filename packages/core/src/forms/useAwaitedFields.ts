import { useCallback, useMemo, useState, useSyncExternalStore } from 'react';
import { FieldWork } from '../store/FieldWork';
import type { FormConfig } from './FormConfig';
import type { FormValidationError } from './formValidation';

const NO_FIELDS: readonly string[] = [];

/** What the fields of a form have under way, and how a save waits for it. */
export function useAwaitedFields(config: FormConfig) {
  const [fieldWork] = useState(() => new FieldWork());
  const busyFields = useSyncExternalStore(fieldWork.subscribe, fieldWork.getBusyFields);
  const [isWaiting, setIsWaiting] = useState(false);

  /** The form as its buttons see it: a field that is about to get its value isn't missing. */
  const awaitedConfig = useMemo(() => {
    if (busyFields.length === 0) return config;
    const fields = Object.entries(config.fields).filter(([key]) => !busyFields.includes(key));
    return { ...config, fields: Object.fromEntries(fields) };
  }, [config, busyFields]);

  /** Gives what keeps the record from being saved; null when nothing does. */
  const finishFields = useCallback(async (): Promise<FormValidationError[] | null> => {
    if (fieldWork.getBusyFields().length === 0) return null;
    setIsWaiting(true);
    const held = await fieldWork.finish();
    setIsWaiting(false);
    if (held.length === 0) return null;
    return held.map(({ field, message, values = null }) => ({
      attr: field,
      message,
      values,
      translatable: true,
    }));
  }, [fieldWork]);

  return {
    fieldWork,
    awaitedConfig,
    isAtWork: busyFields.length > 0,
    /** Those that the save under way waits for. */
    awaitedFields: isWaiting ? busyFields : NO_FIELDS,
    finishFields,
  };
}
