import { useQuantityFormat, useTranslator } from '@yav/core';
import { Alert, Card, Text } from '@yav/ui';
import { useState } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';

type SmallPropertyCardProps = {
  title?: string;
  value?: number | string | null;
  /** The value is a quantity. */
  formatValueToNumber?: boolean;
  unit?: string | null;
  /** A tap shows the value large. */
  interactive?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function SmallPropertyCard({
  title,
  value,
  formatValueToNumber = true,
  unit = null,
  interactive = false,
  style,
}: SmallPropertyCardProps) {
  const { t } = useTranslator();
  const formatQuantity = useQuantityFormat();
  const [isOpen, setIsOpen] = useState(false);
  const shownValue = formatValueToNumber ? formatQuantity(value) : value;

  return (
    <>
      <TouchableOpacity
        accessibilityRole={interactive ? 'button' : undefined}
        disabled={!interactive}
        activeOpacity={0.9}
        onPress={() => setIsOpen(true)}
        style={style}
      >
        <Card style={styles.card}>
          <Text fontSize={14} style={styles.text}>
            {title}
          </Text>
          <Text writingType="important" style={styles.text}>
            {shownValue}
          </Text>
          {unit != null && (
            <Text fontSize={14} style={styles.text}>
              {unit}
            </Text>
          )}
        </Card>
      </TouchableOpacity>
      {interactive && (
        <Alert
          visible={isOpen}
          title={title}
          noBoldTitle
          translator={t}
          cancelButtonConfig={{ showInHeader: true, onPress: () => setIsOpen(false) }}
        >
          <Text writingType="important" fontSize={30} style={styles.text}>
            {unit == null ? shownValue : `${shownValue} ${unit}`}
          </Text>
        </Alert>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 8,
    paddingLeft: 8,
    paddingRight: 8,
  },
  text: { textAlign: 'center' },
});
