import { closeKeyboard } from '@yav/ui';
import { useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { showDeviceToast } from '../device/showDeviceToast';
import type { ModelAccess } from '../permissions/Permission';
import { watchSession } from '../server/openSession';
import { hasFailed, isDone, mayBeOutdated } from '../store/createServerAction';
import type { StoreState } from '../store/StoreState';
import { useDispatch } from '../store/useDispatch';
import { useSaveOnce } from '../store/useSaveOnce';
import { useSelector } from '../store/useSelector';
import { useTranslator } from '../translations/useTranslator';
import type { FormConfig } from './FormConfig';
import { getErrorText } from './fieldTexts';
import { findFormErrors } from './findFormErrors';
import { refreshRecord } from './formSlice';
import { type FormValidationError, mapErrorWithTranslationKey } from './formValidation';
import {
  type ConfiguredFormAction,
  type FormAction,
  type FormActionContext,
  getActionConfig,
} from './getActionConfig';
import { useAwaitedFields } from './useAwaitedFields';
import type { useFormRecord } from './useFormRecord';

type FormActionsOptions = {
  actions?: FormAction[] | null;
  config: FormConfig;
  rights: ModelAccess;
  form: ReturnType<typeof useFormRecord>;
  onReadonly: () => void;
};

const isAllowed = ({ type }: FormAction, { canCreate, canDelete, readonly }: ModelAccess) => {
  if (type === 'create') return canCreate;
  if (type === 'update') return !readonly;
  return type !== 'delete' || canDelete;
};

const savesRecord = ({ type, savesRecord: isSave }: FormAction) =>
  isSave ?? (type === 'create' || type === 'update');

/** What checks the record takes it as the user means it: with what its fields are still doing. */
const takesFieldWork = (action: FormAction) =>
  savesRecord(action) || action.needValidation === true || action.needRequiredFields === true;

/** `onPress` is made anew each time and says nothing about what is drawn. */
const isSameAction = (left: Record<string, any>, right: Record<string, any>) => {
  const keys = Object.keys(left);
  return (
    keys.length === Object.keys(right).length &&
    keys.every((key) => key === 'onPress' || Object.is(left[key], right[key]))
  );
};

const areSameActions = (left: ConfiguredFormAction[], right: ConfiguredFormAction[]) =>
  left.length === right.length && left.every((action, index) => isSameAction(action, right[index]));

/** The actions that a form offers for its record, and what their press does. */
export function useFormActions({ actions, config, rights, form, onReadonly }: FormActionsOptions) {
  const translator = useTranslator();
  const { t } = translator;
  const dispatch = useDispatch();
  const { getState } = useStore<StoreState>();
  const [errors, setErrors] = useState<FormValidationError[] | null>(null);
  const { record, getRecord, setRecord, resetRecord, noteSent, noteEnd } = form;
  const { fieldWork, awaitedConfig, isAtWork, awaitedFields, finishFields } =
    useAwaitedFields(config);
  const isGone = useRef(false);

  // A layout effect: a menu that was left runs the clean-up of no other kind.
  useLayoutEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
    };
  }, []);

  useEffect(() => {
    // Now, while the server can be reached: in a browser the checks come from there.
    mapErrorWithTranslationKey().catch(() => {});
  }, []);

  const createContext = (
    objectState: FormActionContext['objectState'],
    storeState: StoreState,
  ) => ({
    objectState,
    storeState,
    dispatch,
    handleObjectChange: setRecord,
    handleReset: resetRecord,
  });

  const tellEntryLost = (failures: FormValidationError[]) =>
    showDeviceToast(
      'error',
      t('Auth_EntryNotSaved'),
      failures.map((failure) => getErrorText(failure, config.fields[failure.attr], t)).join('\n'),
    );

  const offeredActions = useSelector((storeState) => {
    const context = createContext(record, storeState);
    const offered = (actions ?? []).filter(
      (action) =>
        isAllowed(action, rights) && action.hideIf?.({ objectState: record, storeState }) !== true,
    );
    // Who may make no changes has none to give up.
    if (offered.every(({ type }) => type === 'reset')) return [];
    return offered.map((action) => getActionConfig(action, awaitedConfig, context, translator)!);
  }, areSameActions);

  const { save: runOnce, isSaving } = useSaveOnce(
    async (action: FormAction, mayEndEditing = false) => {
      // Leaving a field commits the number that is still being typed in it.
      closeKeyboard();
      const isSameSession = watchSession();
      const heldBack = takesFieldWork(action) ? await finishFields() : null;
      // What was entered has gone with its session: the next user's is no place for it.
      if (!isSameSession()) return;
      const failures =
        heldBack ??
        (await findFormErrors(
          action,
          config,
          { objectState: getRecord(), storeState: getState() },
          form.getBase(),
        ));
      setErrors(failures);
      if (failures) {
        // Who has left the form meanwhile believes it saved.
        if (isGone.current) tellEntryLost(failures);
        return;
      }

      noteSent();
      const context = createContext(getRecord(), getState());
      // What follows a success, the end of the form mostly, would take later changes along.
      const endSave = savesRecord(action) ? fieldWork.takeFields() : () => {};
      const write = async () => getActionConfig(action, config, context, translator)!.onPress();
      const completed = await write().finally(endSave);
      noteEnd(savesRecord(action) && isDone(completed));
      if (mayBeOutdated(completed) && action.type === 'update' && !action.customAction) {
        // The record may have changed meanwhile: with its old version no further try would pass.
        const { id } = getRecord();
        dispatch(refreshRecord({ modelName: config.modelName ?? '', id }));
      }
      if (mayEndEditing && action.readonlyAfterAction && !hasFailed(completed)) onReadonly();
      return completed;
    },
  );

  const saveAlong = useCallback(
    async <Completed>(
      write: (record: FormActionContext['objectState']) => Promise<Completed>,
    ): Promise<Completed> => {
      noteSent();
      const completed = await write(getRecord());
      noteEnd(isDone(completed));
      return completed;
    },
    [getRecord, noteSent, noteEnd],
  );

  return {
    offeredActions,
    isRunning: isSaving,
    saveAlong,
    fieldWork,
    isAtWork,
    awaitedFields,
    runOnce,
    /** For the buttons below the form. */
    pressAction: (action: FormAction) => void runOnce(action, true),
    /** For the floating tools, which close the editing themselves. */
    pressTool: (action: FormAction) => void runOnce(action, false),
    errors,
    clearErrors: useCallback(() => setErrors(null), []),
  };
}
