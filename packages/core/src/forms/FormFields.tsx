import { useCallback, useMemo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useStore } from 'react-redux';
import type { StoreState } from '../store/StoreState';
import { changeField } from './changeField';
import { Field } from './Field';
import type { FormConfig, FormContentItem, FormRuleContext } from './FormConfig';
import { getConfigItems, isField, sortContent, takeFirstFields } from './formLayout';
import { getZIndexStyle } from './formStacking';
import { Panel } from './Panel';
import type { useFormRecord } from './useFormRecord';

type FormFieldsProps = {
  config: FormConfig;
  form: Pick<
    ReturnType<typeof useFormRecord>,
    'record' | 'getRecord' | 'getBase' | 'setRecord' | 'opening' | 'isCurrent'
  >;
  isReadonly: boolean;
  /** Draws the fields that are seen first, for the frame in which the form opens. */
  isOpening: boolean;
  style?: StyleProp<ViewStyle>;
};

const NB_FIRST_FIELDS = 2;

/** The fields of a form in their panels. */
export function FormFields({
  config,
  form: { record, getRecord, getBase, setRecord, opening, isCurrent },
  isReadonly,
  isOpening,
  style,
}: FormFieldsProps) {
  const { dispatch, getState } = useStore<StoreState>();
  const content = useMemo(() => sortContent(config), [config]);
  const formContent = useMemo(() => getConfigItems(config), [config]);

  const handleFieldChange = useCallback(
    (newValue: unknown, fieldKey: string) => {
      // An upload may end when the form has gone on to another record.
      if (!isCurrent(opening)) return;
      setRecord(
        changeField({ config, record: getRecord(), fieldKey, newValue, getState, dispatch }),
      );
    },
    [config, getRecord, setRecord, opening, isCurrent, getState, dispatch],
  );
  const globalReadonly = useCallback(
    (context: FormRuleContext) => isReadonly || config.readonlyIf?.(context) === true,
    [isReadonly, config],
  );

  const renderItem = (item: FormContentItem) =>
    isField(item) ? (
      <Field
        key={`field ${item.key}`}
        handleFieldChange={handleFieldChange}
        _field={item}
        object={record}
        getBase={getBase}
        modelName={config.modelName ?? ''}
        globalReadonly={globalReadonly}
        formContent={formContent}
      />
    ) : (
      <Panel
        key={`panel ${item.key}`}
        renderItem={renderItem}
        formContent={formContent}
        _panel={item}
      />
    );

  const shownContent = isOpening
    ? takeFirstFields(content, { objectState: record, storeState: getState() }, NB_FIRST_FIELDS)
    : content;
  return (
    <View style={[styles.fields, getZIndexStyle(5), style]}>{shownContent.map(renderItem)}</View>
  );
}

const styles = StyleSheet.create({ fields: { width: '100%', alignItems: 'center' } });
