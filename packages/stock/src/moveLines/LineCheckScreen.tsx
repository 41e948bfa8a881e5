import { type TextKey, useTranslator } from '@yav/core';
import { Alert, HeaderContainer, Screen, Text } from '@yav/ui';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

type LineCheckScreenProps<Picked> = {
  header: ReactNode;
  /** The id of what the line is about. Null matches nothing; absent, anything may be picked. */
  expectedId?: number | null;
  /** What a wrong pick is told. */
  errorText: TextKey;
  onChecked: (picked: Picked) => void;
  /** Draws the picker that hands over what the user scans or picks. */
  renderPicker: (handlePick: (picked: Picked | null) => void) => ReactNode;
};

/** Has the user scan or pick what lies in their hands before the line opens. */
export function LineCheckScreen<Picked extends { id: number }>({
  header,
  expectedId,
  errorText,
  onChecked,
  renderPicker,
}: LineCheckScreenProps<Picked>) {
  const { t } = useTranslator();
  const [isWrong, setIsWrong] = useState(false);

  const handlePick = (picked: Picked | null) => {
    if (!picked) return;
    // The right one may be scanned while the warning is still open.
    const isWrongPick = expectedId !== undefined && picked.id !== expectedId;
    setIsWrong(isWrongPick);
    if (!isWrongPick) onChecked(picked);
  };

  return (
    <Screen removeSpaceOnTop>
      <HeaderContainer expandableFilter={false} fixedItems={header} />
      <View style={styles.content}>{renderPicker(handlePick)}</View>
      <Alert
        visible={isWrong}
        title={t('Auth_Warning')}
        translator={t}
        confirmButtonConfig={{ width: 50, title: null, onPress: () => setIsWrong(false) }}
      >
        <Text>{t(errorText)}</Text>
      </Alert>
    </Screen>
  );
}

const styles = StyleSheet.create({ content: { paddingVertical: 16 } });
