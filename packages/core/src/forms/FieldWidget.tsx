import { Checkbox, FormHtmlInput, FormInput, Label, StarScore } from '@yav/ui';
import { memo } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { UploadFileInput } from '../files/UploadFileInput';
import { CustomPasswordInput } from './CustomPasswordInput';
import { DateField } from './DateField';
import type { FormContentField } from './FormConfig';
import type { RecordData } from './formRecordApi';
import { getKeyboardType, getWidget } from './getWidget';
import { NumberField } from './NumberField';
import { SignatureField } from './SignatureField';

type FieldWidgetProps = {
  field: FormContentField;
  value: any;
  title?: string;
  required: boolean;
  readonly: boolean;
  onChange: (value: any) => void;
  /** The record, for widgets of the modules. */
  objectState?: RecordData;
  style: ViewStyle;
};

/** Records may hold a number where a form asks for a text. */
const toText = (value: unknown) =>
  typeof value === 'number' ? String(value) : ((value ?? null) as string | null);

/** The input that a field asks for. Drawn again only when something of its own field changes. */
export const FieldWidget = memo(function FieldWidget({
  field,
  value,
  title,
  required,
  readonly,
  onChange,
  objectState,
  style,
}: FieldWidgetProps) {
  const { options, customComponent: CustomComponent } = field;
  const common = { style, title, required };
  const input = { ...common, defaultValue: value, onChange, readonly };

  switch (getWidget(field)) {
    case 'custom': {
      const Widget = CustomComponent!;
      return <Widget {...input} objectState={objectState} {...options} />;
    }
    case 'checkbox':
      return (
        <Checkbox
          style={[style, styles.checkbox]}
          title={title}
          isDefaultChecked={value}
          onChange={onChange}
          disabled={readonly}
          {...options}
        />
      );
    case 'star':
      return (
        <StarScore
          size={25}
          score={value}
          onPress={onChange}
          editMode={!readonly}
          showMissingStar
          {...options}
        />
      );
    case 'file':
      return (
        <UploadFileInput
          {...common}
          defaultValue={value}
          onUpload={onChange}
          readonly={readonly}
          {...options}
        />
      );
    case 'signature':
      return <SignatureField {...input} {...options} />;
    case 'date':
      return (
        <DateField
          {...common}
          type={field.type}
          value={value}
          onChange={onChange}
          readonly={readonly}
          options={options}
        />
      );
    case 'label':
      return <Label style={style} message={title} {...options} />;
    case 'password':
      return <CustomPasswordInput {...input} defaultValue={toText(value)} {...options} />;
    case 'HTML':
      return <FormHtmlInput {...input} {...options} />;
    case 'increment':
      return (
        <NumberField
          {...common}
          defaultValue={value}
          onChange={onChange}
          readOnly={readonly}
          keyboardType={getKeyboardType(field)}
          // A measure may lie below zero: a field that may not says so in its options.
          minValue={null}
          {...options}
        />
      );
    default:
      return (
        <FormInput
          {...common}
          defaultValue={toText(value)}
          onChange={onChange}
          readOnly={readonly}
          keyboardType={getKeyboardType(field)}
          {...options}
        />
      );
  }
});

const styles = StyleSheet.create({ checkbox: { marginLeft: 15, marginVertical: 5 } });
