import { Alert, Text } from '@yav/ui';
import { StyleSheet } from 'react-native';
import { useTranslator } from '../translations/useTranslator';

type ConfirmationPopupProps = {
  visible: boolean;
  /** Of what would get lost. */
  names?: string[];
  handleClose: () => void;
  handleConfirm: () => void;
};

/** Asks before changes are given up. */
export function ConfirmationPopup({
  visible,
  names = [],
  handleClose,
  handleConfirm,
}: ConfirmationPopupProps) {
  const { t } = useTranslator();
  return (
    <Alert
      visible={visible}
      title={t('Base_FormAction_Confirmation')}
      cancelButtonConfig={{
        title: null,
        accessibilityLabel: t('Base_Cancel'),
        width: 50,
        onPress: handleClose,
      }}
      confirmButtonConfig={{
        title: null,
        accessibilityLabel: t('Base_OK'),
        width: 50,
        onPress: handleConfirm,
      }}
    >
      <Text style={styles.question}>{t('Base_FormAction_DirtyStateConfirmation')}</Text>
      {names.length > 0 && <Text style={styles.names}>{names.join('\n')}</Text>}
    </Alert>
  );
}

const styles = StyleSheet.create({
  question: { textAlign: 'center' },
  names: { textAlign: 'center', marginTop: 8 },
});
