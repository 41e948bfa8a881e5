import { Alert, Text, UnorderedList } from '@yav/ui';
import { StyleSheet } from 'react-native';
import { useTranslator } from '../translations/useTranslator';
import type { FormValidationError } from './formValidation';

type ConstraintsValidatorPopupProps = { errors: FormValidationError[]; onContinue: () => void };

/** Lists what keeps a record from being saved. */
export function ConstraintsValidatorPopup({ errors, onContinue }: ConstraintsValidatorPopupProps) {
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
        renderItem={({ item: { attr, message, values, translatable } }) => (
          <Text>{`${attr} ${translatable ? t(message, values ?? undefined) : message}`}</Text>
        )}
        style={styles.list}
      />
    </Alert>
  );
}

const styles = StyleSheet.create({ list: { width: '100%', flexGrow: 0, marginTop: 8 } });
