import { useTranslator } from '@yav/core';
import { InfoBubble, Text, useThemeColor } from '@yav/ui';
import { StyleSheet, View } from 'react-native';

type SaleOrderCardTitleProps = {
  title?: string | null;
  /** Warns that somebody is editing the order. */
  isIconVisible?: boolean | null;
};

export function SaleOrderCardTitle({ title, isIconVisible }: SaleOrderCardTitleProps) {
  const { t } = useTranslator();
  const { warningColor } = useThemeColor();
  return (
    <View style={styles.title}>
      {isIconVisible && (
        <InfoBubble
          iconName="exclamation-triangle-fill"
          badgeColor={warningColor}
          coloredBubble={false}
          indication={t('Sale_OrderBeingEdited')}
        />
      )}
      <Text writingType="title">{title}</Text>
    </View>
  );
}

const styles = StyleSheet.create({ title: { flexDirection: 'row', alignItems: 'center', gap: 6 } });
