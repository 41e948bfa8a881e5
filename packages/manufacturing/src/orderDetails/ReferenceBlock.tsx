/*
 * Shows a translated title above a few badges, one for each reference, in a container that can
 * lead to a full list. Callers may pass all their references, as the cut to `MAX_REFERENCES` is
 * made here. Without `onViewAll` the container is disabled.
 */
import { type TextKey, useTranslator } from '@yav/core';
import { Badge, Text, useThemeColor, ViewAllContainer } from '@yav/ui';
import { StyleSheet, View } from 'react-native';

/**
 * `ManufacturingOrderSaleOrderSetView` also compares against this to decide whether to offer the
 * full list, so a change here affects both.
 */
export const MAX_REFERENCES = 3;

type ReferenceBlockProps = {
  title: TextKey;
  /** Those that don't fit are on the screen behind "View all". */
  references: (string | undefined)[];
  onViewAll?: () => void;
};

/** What else an order is linked to, by its references. */
export function ReferenceBlock({ title, references, onViewAll }: ReferenceBlockProps) {
  const { t } = useTranslator();
  const { priorityColor } = useThemeColor();
  return (
    <ViewAllContainer disabled={!onViewAll} onViewPress={onViewAll} translator={t}>
      <Text writingType="title">{t(title)}</Text>
      <View style={styles.references}>
        {references.slice(0, MAX_REFERENCES).map((reference) => (
          <Badge
            key={reference}
            title={reference}
            color={priorityColor}
            numberOfLines={0}
            style={styles.reference}
          />
        ))}
      </View>
    </ViewAllContainer>
  );
}

/**
 * The automatic height goes with `numberOfLines={0}` on the badge: a long reference wraps, and its
 * badge has to grow with it.
 */
const styles = StyleSheet.create({
  references: { flexDirection: 'row', flexWrap: 'wrap', gap: 4, marginTop: 4 },
  reference: { height: 'auto', margin: 0 },
});
