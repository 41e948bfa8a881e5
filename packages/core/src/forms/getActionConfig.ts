import type { Color } from '@yav/ui';
import type { ReactElement } from 'react';
import { isDone } from '../store/createServerAction';
import type { Dispatch } from '../store/useDispatch';
import type { TextTranslator } from '../translations/i18nProvider';
import type { TextKey } from '../translations/TextTable';
import type { FormConfig, FormRule, FormRuleContext } from './FormConfig';
import type { RecordData } from './formRecordApi';
import { createRecord, deleteRecord, refreshRecord, updateRecord } from './formSlice';
import { isObjectMissingRequiredField, updateRequiredFieldsOfConfig } from './requiredFields';

export type FormActionContext = FormRuleContext & {
  /** Replaces the record being edited. */
  handleObjectChange: (next: RecordData | ((record: RecordData) => RecordData)) => void;
  /** Puts the record back to its default. */
  handleReset: () => void;
  dispatch: Dispatch;
};

export type FormAction = {
  key: string;
  type: 'create' | 'update' | 'refresh' | 'delete' | 'reset' | 'custom';
  /** The type has one of its own. */
  titleKey?: TextKey;
  iconName?: string;
  color?: Color;
  /**
   * Runs in place of what the type does. When it gives the promise of a dispatched write, further
   * presses wait for it, and the form stays open for editing after a failure.
   */
  customAction?: (context: FormActionContext) => unknown;
  /** Drawn in place of a button, with `onPress`, `disabled` and `hasEdits`. */
  customComponent?: ReactElement<any>;
  needRequiredFields?: boolean;
  needValidation?: boolean;
  disabledIf?: FormRule;
  hideIf?: FormRule;
  readonlyAfterAction?: boolean;
  /** Its success means that the server has all that was typed; a matter of the type if absent. */
  savesRecord?: boolean;
};

export type ConfiguredFormAction = FormAction & {
  title: string;
  isDisabled: boolean;
  onPress: () => unknown;
};

const TITLES: Record<string, TextKey> = {
  create: 'Base_FormAction_Create',
  update: 'Base_FormAction_Update',
  refresh: 'Base_FormAction_Refresh',
  reset: 'Base_FormAction_Reset',
};

function runAction(
  { key, type, customAction }: FormAction,
  modelName: string,
  context: FormActionContext,
): unknown {
  const { objectState, dispatch, handleReset } = context;
  if (customAction) return customAction(context);

  const resetAfterSuccess = async (write: Promise<unknown>) => {
    const completed = await write;
    if (isDone(completed)) handleReset();
    return completed;
  };
  switch (type) {
    case 'create':
      return resetAfterSuccess(dispatch(createRecord({ modelName, data: objectState })));
    case 'update':
      return dispatch(updateRecord({ modelName, data: objectState }));
    case 'refresh':
      return dispatch(refreshRecord({ modelName, id: objectState.id }));
    case 'delete':
      return resetAfterSuccess(dispatch(deleteRecord({ modelName, id: objectState.id })));
    case 'reset':
      return handleReset();
    default:
      // Without the record: forms hold passwords too.
      return console.log(`The form action ${key} has nothing to run.`);
  }
}

/** The action ready to be drawn and pressed, for the record of the context. */
export function getActionConfig<Action extends FormAction>(
  action: Action,
  config: FormConfig | null,
  context: FormActionContext,
  translator: Pick<TextTranslator, 't'>,
): (Action & ConfiguredFormAction) | null {
  if (config == null) return null;

  const { objectState, storeState } = context;
  const ruleContext = { objectState, storeState };
  return {
    ...action,
    title: translator.t(action.titleKey ?? TITLES[action.type] ?? 'Base_FormAction_Save'),
    isDisabled:
      (action.needRequiredFields === true &&
        isObjectMissingRequiredField(
          objectState,
          updateRequiredFieldsOfConfig(config, ruleContext),
        )) ||
      Boolean(action.disabledIf?.(ruleContext)),
    onPress: () => runAction(action, config.modelName ?? '', context),
  };
}
