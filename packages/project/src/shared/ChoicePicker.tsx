import { type ChipItem, type TextKey, useTranslator } from '@yav/core';
import { MultiValuePicker, type MultiValuePickerItem } from '@yav/ui';

export type Choice = MultiValuePickerItem & ChipItem;

type ChoicePickerProps = {
  placeholder: TextKey;
  items: ChipItem[];
  onChange: (chosen: Choice[]) => void;
};

/** Narrows a list to some of the offered statuses, priorities or categories. */
export function ChoicePicker({ placeholder, items, onChange }: ChoicePickerProps) {
  const { t } = useTranslator();
  return (
    <MultiValuePicker<Choice>
      placeholder={t(placeholder)}
      listItems={items as Choice[]}
      onValueChange={onChange}
      translator={t}
      style={{ flex: 1, alignSelf: 'auto' }}
    />
  );
}
