import { InfoBubble, Text, useThemeColor } from '@yav/ui';
import { useCallback } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { useFieldPermitted } from '../permissions/usePermitted';
import { FieldWorkContext } from '../store/useFieldWork';
import { useSelector } from '../store/useSelector';
import { useTranslator } from '../translations/useTranslator';
import { checkNullString } from '../values/texts';
import { FieldWidget } from './FieldWidget';
import type { FormContentField, FormContentItem, FormRule } from './FormConfig';
import type { RecordData } from './formRecordApi';
import { getZIndex, getZIndexStyle } from './formStacking';
import { useFieldCheck } from './useFieldCheck';
import { useFieldPlace } from './useFieldPlace';

type FieldProps = {
  handleFieldChange: (newValue: any, fieldKey: string) => void;
  _field: FormContentField;
  object: RecordData;
  /** Gives the record without the user's changes. */
  getBase: () => RecordData;
  modelName: string;
  globalReadonly?: FormRule;
  formContent: FormContentItem[];
};

const never: FormRule = () => false;

/** One field of a form: its widget, its help and what is wrong with its value. */
export function Field({
  handleFieldChange,
  _field: field,
  object,
  getBase,
  modelName,
  globalReadonly = never,
  formContent,
}: FieldProps) {
  const Colors = useThemeColor();
  const { t } = useTranslator();
  const window = useWindowDimensions();
  const { key, helperKey } = field;
  const value = object[key];
  const rights = useFieldPermitted({ modelName, fieldName: key });
  const { errorText, check } = useFieldCheck(field, value);
  const { addWork, hindranceText } = useFieldPlace(field);
  const shownError = hindranceText ?? errorText;

  // Asked at every change of the store, drawn only when an answer differs.
  const { isHidden, isRequired, isReadonly } = useSelector((storeState) => {
    const context = { objectState: object, storeState };
    return {
      isHidden: Boolean(field.hideIf(context)),
      isRequired: Boolean(field.required || field.requiredIf(context)),
      isReadonly: Boolean(globalReadonly(context) || field.readonly || field.readonlyIf(context)),
    };
  }, shallowEqual);

  const handleChange = useCallback(
    (newValue: unknown) => {
      void check(newValue, getBase()[key]);
      handleFieldChange(newValue, key);
    },
    [check, getBase, handleFieldChange, key],
  );

  if (rights.hidden || isHidden) return null;

  const isInPanel = !checkNullString(field.parentPanel);
  return (
    <View style={[styles.container, getZIndexStyle(getZIndex(formContent, key))]}>
      <FieldWorkContext value={addWork}>
        <FieldWidget
          field={field}
          value={value}
          title={field.titleKey == null ? undefined : t(field.titleKey)}
          required={isRequired}
          readonly={rights.readonly || isReadonly}
          onChange={handleChange}
          objectState={field.widget === 'custom' ? object : undefined}
          style={isInPanel ? styles.inPanel : styles.atRoot}
        />
      </FieldWorkContext>
      {!checkNullString(helperKey) && (
        <InfoBubble
          iconName="info-lg"
          badgeColor={Colors.infoColor}
          size={15}
          indication={t(helperKey!)}
          style={[styles.help, { left: isInPanel ? -8 : 10 }]}
          // Down over its own field: the ones before lie above this one.
          textIndicationStyle={{ top: 0, width: window.width * 0.7 }}
        />
      )}
      {shownError != null && (
        <Text textColor={Colors.errorColor.background} style={styles.error}>
          {shownError}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Fields that a panel lays out in a row share its width.
  container: { width: '100%', flexShrink: 1, alignItems: 'center' },
  inPanel: { width: '100%', alignSelf: 'center' },
  atRoot: { width: '90%', alignSelf: 'center' },
  help: { position: 'absolute', top: 4 },
  error: { width: '90%' },
});
