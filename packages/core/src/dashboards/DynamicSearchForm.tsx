import { Icon, useThemeColor } from '@yav/ui';
import { useEffect, useLayoutEffect, useMemo, useState } from 'react';
import { View } from 'react-native';
import { mapStudioFields } from '../customFields/mapStudioFields';
import type { StudioField } from '../customFields/StudioField';
import type { FormField } from '../forms/FormConfig';
import { FormView } from '../forms/FormView';
import { formConfigsProvider } from '../forms/formConfigsProvider';
import { usePermitted } from '../permissions/usePermitted';
import { useTranslator } from '../translations/useTranslator';
import type { ChartSearchField, ChartValues } from './chartApi';

/** The rights on this model tell who may use the form. */
const MODEL_NAME = 'com.zolvec.apps.mobilesettings.db.MobileDashboard';

const formatChartFields = (fields: ChartSearchField[]): StudioField[] =>
  fields.map(({ name, title, type, widgetAttrs, selectionList, target }) => ({
    name,
    title,
    type: type ?? 'string',
    required: widgetAttrs?.required === 'true',
    isSelectionField: Boolean(selectionList?.length),
    selectionList,
    widgetAttrs: JSON.stringify(widgetAttrs ?? {}),
    targetModel: target,
  }));

type PhantomComponentProps = {
  objectState: ChartValues;
  onValuesChange: (values: ChartValues) => void;
};

/** Draws nothing: a form tells its values only to its own fields. */
function PhantomComponent({ objectState, onValuesChange }: PhantomComponentProps) {
  useEffect(() => onValuesChange(objectState), [objectState, onValuesChange]);
  return null;
}

type DynamicSearchFormProps = {
  fields: ChartSearchField[];
  values: ChartValues;
  actionViewName: string;
  /** Must keep its identity. */
  onChange: (values: ChartValues) => void;
};

/** The search form that the server defines for a chart. */
export function DynamicSearchForm({
  fields,
  values,
  actionViewName,
  onChange,
}: DynamicSearchFormProps) {
  const Colors = useThemeColor();
  const I18n = useTranslator();
  const { hidden } = usePermitted({ modelName: MODEL_NAME });
  const [isRequiredOnly, setIsRequiredOnly] = useState(false);
  // Each load of the chart reads the same fields anew, which must not disturb who is typing.
  const definition = JSON.stringify(fields);
  const studioFields = useMemo(() => formatChartFields(JSON.parse(definition)), [definition]);
  const hasOptionalFields = studioFields.some(({ required }) => !required);
  // Two charts of the same action view must not share their form.
  const formKey = useMemo(
    () => `QENField-form${actionViewName}-${Math.random()}`,
    [actionViewName],
  );

  // Before the first drawing, which would otherwise miss the form.
  useLayoutEffect(() => {
    const shownFields = studioFields.filter(({ required }) => required || !isRequiredOnly);
    const phantomComponent: FormField = {
      type: 'object',
      widget: 'custom',
      customComponent: PhantomComponent,
      options: { onValuesChange: onChange },
    };
    formConfigsProvider.registerForm(
      formKey,
      {
        modelName: MODEL_NAME,
        fields: { ...mapStudioFields(shownFields, Colors).fields, phantomComponent },
      },
      { replaceOld: true },
    );
  }, [formKey, studioFields, isRequiredOnly, Colors, onChange]);

  if (hidden) return null;
  return (
    <View>
      <FormView formKey={formKey} isCustom isInline defaultValue={values} floatingTools={false} />
      {hasOptionalFields && (
        <Icon
          name={isRequiredOnly ? 'chevron-down' : 'chevron-up'}
          touchable
          accessibilityLabel={I18n.t('Base_AllFilters')}
          onPress={() => setIsRequiredOnly((current) => !current)}
        />
      )}
    </View>
  );
}
