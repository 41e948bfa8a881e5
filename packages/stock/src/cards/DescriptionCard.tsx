import { useTranslator } from '@yav/core';
import { Card, EditableInput, Text } from '@yav/ui';
import { StyleSheet, View } from 'react-native';

const SHOWN_LINES = 5;

type DescriptionCardProps = {
  description?: string | null;
  isEditable?: boolean;
  /** Called when the user confirms the text. */
  onChange?: (description: string) => void;
  /** Called with each change. */
  onTyping?: (description: string) => void;
};

const ignore = () => {};

export function DescriptionCard({
  description,
  isEditable = true,
  onChange = ignore,
  onTyping,
}: DescriptionCardProps) {
  const { t } = useTranslator();
  if (!isEditable && description == null) return null;

  return (
    <View style={styles.container}>
      <Text style={styles.title}>{t('Base_Description')}</Text>
      {isEditable ? (
        <EditableInput
          defaultValue={description}
          placeholder={t('Base_Description')}
          onChange={onTyping}
          onValidate={onChange}
          multiline
          numberOfLines={SHOWN_LINES}
        />
      ) : (
        <Card style={styles.card}>
          <Text numberOfLines={SHOWN_LINES}>{description}</Text>
        </Card>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { width: '100%', marginVertical: 8 },
  title: { marginHorizontal: '5%', marginBottom: 4 },
  card: { width: '90%', alignSelf: 'center' },
});
