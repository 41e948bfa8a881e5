import { FootPlace, KeyboardAvoidingScrollView, Screen, WarningCard } from '@yav/ui';
import { useMemo, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { usePermitted } from '../permissions/usePermitted';
import { useAwaitedRecord } from '../screens/awaitedRecord';
import { useIsOpen } from '../screens/useIsOpen';
import { useAreFieldsTaken } from '../store/useAreFieldsTaken';
import { useUnsavedEntry } from '../store/useUnsavedEntry';
import { useTranslator } from '../translations/useTranslator';
import { AwaitedFields } from './AwaitedFields';
import { ConstraintsValidatorPopup } from './ConstraintsValidatorPopup';
import { FloatingTools } from './FloatingTools';
import { FormActionButton } from './FormActionButton';
import type { FormConfig } from './FormConfig';
import { FormFields } from './FormFields';
import type { RecordData } from './formRecordApi';
import type { FormAction } from './getActionConfig';
import { useFormActions } from './useFormActions';
import { useFormConfig } from './useFormConfig';
import { useFormRecord } from './useFormRecord';
import { FormRunContext } from './useFormRun';

type FormViewProps = {
  formKey: string;
  /** The form itself, where the caller has it: the one under the key may come a drawing later. */
  config?: FormConfig;
  /**
   * The record as stored. A newer state of it renews the fields that the user has not touched; only
   * another record starts the form afresh.
   */
  defaultValue?: RecordData | null;
  /** What a new record starts from. */
  creationDefaultValue?: RecordData | null;
  /** The form never creates: a record without id is no new one. */
  isCustom?: boolean;
  actions?: FormAction[] | null;
  /** Editing happens behind a floating button. */
  floatingTools?: boolean;
  defaultEditMode?: boolean;
  /** Called when the fields start afresh: what they start with may be of an earlier day. */
  onFreshStart?: () => void;
  /** Only the fields, as high as they are, for a place within another screen. */
  isInline?: boolean;
  style?: StyleProp<ViewStyle>;
  styleScreen?: StyleProp<ViewStyle>;
  hideButtonBackground?: boolean;
};

/** Shows the form that is registered under a key, for one record. */
export function FormView(props: FormViewProps) {
  const { t } = useTranslator();
  const registered = useFormConfig(props.formKey).config;
  const config = props.config ?? registered;
  return config ? (
    <OpenForm {...props} config={config} />
  ) : (
    <WarningCard errorMessage={t('Base_FormNotFound')} />
  );
}

function OpenForm({
  config,
  defaultValue,
  creationDefaultValue,
  isCustom = false,
  actions,
  floatingTools = true,
  defaultEditMode = false,
  onFreshStart,
  isInline = false,
  style,
  styleScreen,
  hideButtonBackground = false,
}: FormViewProps & { config: FormConfig }) {
  const { t } = useTranslator();
  const { modelName } = config;
  const rights = usePermitted({ modelName });
  const [isReadonly, setIsReadonly] = useState(floatingTools && !defaultEditMode);
  // A new key draws the tools anew, closed, when a button below the form ends the editing.
  const [toolsKey, setToolsKey] = useState(0);

  const isOpen = useIsOpen();
  const form = useFormRecord({
    modelName,
    isCustom,
    defaultValue,
    creationDefaultValue,
    onFreshStart,
  });
  const { isCreation, isDirty, startNewRecord, resetRecord, noteProposal } = form;
  // The header would offer a further new record the tools of the stored one before.
  useAwaitedRecord(isCreation && defaultValue?.id != null);
  const {
    offeredActions,
    isRunning,
    saveAlong,
    fieldWork,
    isAtWork,
    awaitedFields,
    runOnce,
    pressAction,
    pressTool,
    errors,
    clearErrors,
  } = useFormActions({
    actions,
    config,
    rights,
    form,
    onReadonly: () => {
      setIsReadonly(true);
      setToolsKey((key) => key + 1);
    },
  });

  const areFieldsTaken = useAreFieldsTaken(fieldWork);
  const run = useMemo(
    () => ({ runOnce, isRunning, fieldWork, saveAlong, noteProposal }),
    [runOnce, isRunning, fieldWork, saveAlong, noteProposal],
  );

  const hasEdits = () => form.hasEdits() || fieldWork.getBusyFields().length > 0;
  // Within another screen stand search forms, which nobody saves.
  useUnsavedEntry(() => !isInline && hasEdits());

  if (isCreation && !rights.canCreate) {
    return <WarningCard errorMessage={t('Base_FormMissingCreateAccess')} />;
  }

  const fields = (
    <FormRunContext value={run}>
      {errors && (
        <ConstraintsValidatorPopup
          errors={errors}
          fields={config.fields}
          onContinue={clearErrors}
        />
      )}
      {/* With the record the fields start anew: some hold text that has never reached it. */}
      <FormFields
        key={form.opening}
        config={config}
        form={form}
        isReadonly={isReadonly}
        isOpening={!isOpen}
        style={[!isInline && styles.content, style, areFieldsTaken && styles.taken]}
      />
    </FormRunContext>
  );
  if (isInline) return fields;

  const bottomActions = isReadonly
    ? []
    : offeredActions.filter(({ type }) => !floatingTools || type === 'custom');
  return (
    <Screen
      removeSpaceOnTop
      hideButtonBackground={hideButtonBackground}
      style={styleScreen}
      fixedItems={
        <View style={styles.actions}>
          {!floatingTools && <AwaitedFields keys={awaitedFields} config={config} />}
          {bottomActions.map((action) => (
            <FormActionButton
              key={action.key}
              action={action}
              disabled={action.isDisabled || isRunning}
              hasEdits={hasEdits}
              onPress={() => pressAction(action)}
            />
          ))}
        </View>
      }
    >
      <KeyboardAvoidingScrollView keyboardOffset={KEYBOARD_OFFSET}>
        {fields}
      </KeyboardAvoidingScrollView>
      {/* Who may do nothing with the record is offered no editing either. */}
      {floatingTools && offeredActions.length > 0 && (
        <FootPlace style={styles.toolBar}>
          <AwaitedFields keys={awaitedFields} config={config} style={styles.besideTools} />
          {isOpen && (
            <FloatingTools
              key={toolsKey}
              defaultOpenValue={!isReadonly}
              isCreation={isCreation}
              isDirty={isDirty || isAtWork}
              isRunning={isRunning}
              actions={offeredActions}
              onCreate={startNewRecord}
              onReset={resetRecord}
              onPressWrapper={pressTool}
              toggleReadonly={() => setIsReadonly((readonly) => !readonly)}
              style={styles.tools}
            />
          )}
        </FootPlace>
      )}
    </Screen>
  );
}

const KEYBOARD_OFFSET = { ios: 70, android: 100 };

const styles = StyleSheet.create({
  actions: { width: '100%', alignItems: 'center' },
  content: { paddingTop: 8, paddingBottom: 125 },
  taken: { pointerEvents: 'none' },
  // The tools have a place of their own: over the fields they would hide the ends of their values.
  toolBar: { height: 76 },
  tools: { bottom: 8 },
  besideTools: { height: '100%', width: '45%' },
});
