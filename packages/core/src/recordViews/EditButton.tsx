import { CircleButton } from '@yav/ui';
import { StyleSheet } from 'react-native';
import { usePermitted } from '../permissions/usePermitted';
import { useTranslator } from '../translations/useTranslator';

type EditButtonProps = {
  /** Class name of the record: who may not write it isn't offered the button. */
  model: string;
  onPress: () => void;
};

/** Opens the form of a record, from above its details: `floatingItems` of `RecordScreen`. */
export function EditButton({ model, onPress }: EditButtonProps) {
  const { t } = useTranslator();
  const { readonly } = usePermitted({ modelName: model });
  if (readonly) return null;
  return (
    <CircleButton
      iconName="pencil-fill"
      accessibilityLabel={t('Base_Edit')}
      onPress={onPress}
      style={styles.button}
    />
  );
}

const styles = StyleSheet.create({ button: { position: 'absolute', bottom: 13, right: 25 } });
