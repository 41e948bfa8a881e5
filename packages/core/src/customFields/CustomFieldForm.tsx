import { Screen, useThemeColor } from '@yav/ui';
import { useMemo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { FormView } from '../forms/FormView';
import { formConfigsProvider } from '../forms/formConfigsProvider';
import type { FormAction, FormActionContext } from '../forms/getActionConfig';
import { FailedReadScreen } from '../screens/FailedReadScreen';
import { useEffectInFront } from '../screens/useEffectInFront';
import { useRetryOnReturn } from '../screens/useRetryOnReturn';
import { getFormValues } from './customFieldValues';
import { mapStudioFields } from './mapStudioFields';
import { mapStudioFieldsWithFormula } from './mapStudioFieldsWithFormula';
import { type CustomFieldAction, useCustomFieldSave } from './useCustomFieldSave';
import { type CustomFieldSource, type ReadCustomFields, useCustomFields } from './useCustomFields';
import { useFieldPermitter } from './useFieldPermitter';

type CustomFieldFormLooks = {
  additionalActions?: CustomFieldAction[];
  readonly?: boolean;
  /** Editing happens behind a floating button. */
  readonlyButton?: boolean;
  hideButtonBackground?: boolean;
  /** As high as its fields, for a place within another screen. */
  isInline?: boolean;
  hideFormBackground?: boolean;
  style?: StyleProp<ViewStyle>;
};

const NO_ACTIONS: CustomFieldAction[] = [];
const NO_DEFINITIONS: never[] = [];

/** The custom fields that the server's administrators have added to a record's model. */
export const CustomFieldForm = ({
  model,
  modelId,
  fieldType,
  ...looks
}: CustomFieldSource & CustomFieldFormLooks) => (
  <OpenCustomFieldForm source={useCustomFields({ model, modelId, fieldType })} {...looks} />
);

/** The same for a screen that reads the fields while it opens. Each record takes a `key` of its own. */
export function OpenCustomFieldForm({
  source,
  additionalActions = NO_ACTIONS,
  readonly = false,
  readonlyButton = false,
  hideButtonBackground,
  isInline,
  hideFormBackground = false,
  style,
}: CustomFieldFormLooks & { source: ReadCustomFields }) {
  const Colors = useThemeColor();
  const { model, fieldType, loaded, askAgain } = source;
  const permitField = useFieldPermitter({ modelName: model });
  useRetryOnReturn(loaded === null, askAgain);
  const record = loaded?.record;

  const definitions = useMemo(
    () => (loaded ? mapStudioFieldsWithFormula(loaded.definitions, loaded.record) : NO_DEFINITIONS),
    [loaded],
  );
  const { fields, panels, defaults } = useMemo(
    () => mapStudioFields(definitions, Colors, permitField),
    [definitions, Colors, permitField],
  );
  const config = useMemo(
    () => ({ readonlyIf: () => readonly, fields, panels, modelName: model }),
    [readonly, fields, panels, model],
  );
  // All records share a key: whichever screen is in front has its own form there.
  const formKey = `customField-form_${fieldType}_${readonly}`;
  useEffectInFront(() => {
    if (loaded) formConfigsProvider.registerForm(formKey, config, { replaceOld: true });
  }, [loaded, formKey, config]);
  const recordValues = useMemo(
    () => (record ? getFormValues(definitions, record, fieldType) : null),
    [record, definitions, fieldType],
  );

  const save = useCustomFieldSave(source, { definitions, recordValues });
  const actions = additionalActions.map(
    ({ type = 'custom', ...action }): FormAction => ({
      ...action,
      type,
      ...(action.useDefaultAction && {
        savesRecord: true,
        customAction: (context: FormActionContext) => save(action, context),
      }),
    }),
  );

  // A form that stayed for the next record would take over what was typed for this one.
  if (!loaded) {
    return loaded === null ? <FailedReadScreen onRetry={askAgain} /> : <Screen loading />;
  }
  return (
    <FormView
      formKey={formKey}
      config={config}
      isCustom
      isInline={isInline}
      defaultValue={recordValues ?? defaults}
      actions={actions}
      floatingTools={readonlyButton}
      // The floating button needs the room below the last field.
      style={[!readonlyButton && styles.content, style]}
      styleScreen={hideFormBackground && styles.withoutBackground}
      hideButtonBackground={hideButtonBackground}
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 0 },
  withoutBackground: { backgroundColor: undefined },
});
