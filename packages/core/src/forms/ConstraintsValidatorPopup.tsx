import { Alert, Text, UnorderedList } from '@yav/ui';
import { StyleSheet } from 'react-native';
import { useTranslator } from '../translations/useTranslator';
import type { FormConfig } from './FormConfig';
import { getErrorText } from './fieldTexts';
import type { FormValidationError } from './formValidation';

type ConstraintsValidatorPopupProps = {
  errors: FormValidationError[];
  onContinue: () => void;
  /** Of the form: they are named by their titles, others by their keys. */
  fields?: FormConfig['fields'];
};

/** Lists what keeps a record from being saved. */
export function ConstraintsValidatorPopup({
  errors,
  onContinue,
  fields = {},
}: ConstraintsValidatorPopupProps) {
  const { t } = useTranslator();
  return (
    <Alert
      visible
      title={t('Base_Error')}
      confirmButtonConfig={{
        title: null,
        accessibilityLabel: t('Base_OK'),
        width: 50,
        onPress: onContinue,
      }}
    >
      <Text>{t('Base_InvalidConstraints')}</Text>
      <UnorderedList
        data={errors}
        renderItem={({ item }) => <Text>{getErrorText(item, fields[item.attr], t)}</Text>}
        style={styles.list}
      />
    </Alert>
  );
}

const styles = StyleSheet.create({ list: { width: '100%', flexGrow: 0, marginTop: 8 } });
