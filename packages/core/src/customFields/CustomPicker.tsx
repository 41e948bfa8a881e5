import { Picker } from '@yav/ui';
import { useCallback } from 'react';
import { useAnswer } from '../server/useAnswer';
import { useTranslator } from '../translations/useTranslator';
import type { CustomWidgetProps } from './CustomWidgetProps';
import { fetchSelectionOptions } from './customFieldApi';
import type { StudioField } from './StudioField';

/** Chooses a value of a selection. */
export function CustomPicker({
  style,
  title,
  defaultValue,
  onChange,
  required,
  readonly,
  item,
}: CustomWidgetProps<any> & { item: StudioField }) {
  const { t } = useTranslator();
  const { selectionList, uniqueModel, modelField, name } = item;
  const fetchChoice = useCallback(
    async () =>
      selectionList?.length
        ? selectionList
        : fetchSelectionOptions({
            modelName: uniqueModel,
            attrsPanelName: modelField,
            fieldName: name,
          }),
    [selectionList, uniqueModel, modelField, name],
  );
  const { answer: choice } = useAnswer(fetchChoice);

  return (
    <Picker
      style={style}
      title={title}
      listItems={choice}
      labelField="title"
      valueField="value"
      defaultValue={defaultValue}
      required={required}
      readonly={readonly}
      onValueChange={onChange}
      isScrollViewContainer
      translator={t}
    />
  );
}
