/*
 * Shows a titled block of notes in a card that folds to a fixed height and unfolds when pressed.
 * The read-only HtmlInput reports its height into state, and that number decides whether the card
 * can be pressed and whether a chevron is drawn. A second state holds the fold itself and lifts
 * the height limit while the card is open.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Card } from '../elements/Card';
import { HtmlInput } from '../elements/HtmlInput';
import { Icon } from '../elements/Icon';
import { Text } from '../elements/Text';
import { useThemeColor } from '../theme/useThemeColor';

/**
 * Content 200 high is cut to 71 with a chevron below it, while content 40 high shows in full,
 * without a chevron and with pressing disabled.
 */
const COLLAPSED_HEIGHT = 71;

type NotesCardProps = {
  title?: string;
  data?: string | null;
  style?: StyleProp<ViewStyle>;
};

export const NotesCard = ({ title, data, style }: NotesCardProps) => {
  const colors = useThemeColor();
  const [isExpanded, setIsExpanded] = useState(false);
  // Starts at 0, so the card cannot be pressed until the editor has reported a height. That has to
  // be the height of the whole content: one clipped to the folded size would not exceed the limit,
  // and no chevron would appear.
  const [contentHeight, setContentHeight] = useState(0);

  // Has to stay below the hooks, since React needs them to run in the same order in every render,
  // with or without notes.
  if (data == null || data === '') return null;

  return (
    <View style={[styles.container, style]}>
      <Text>{title}</Text>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={title}
        accessibilityState={{ expanded: isExpanded }}
        activeOpacity={0.9}
        disabled={contentHeight < COLLAPSED_HEIGHT}
        onPress={() => setIsExpanded(!isExpanded)}
      >
        <Card style={styles.card}>
          {/* The editor would take the presses that fold and unfold the card. */}
          <View
            pointerEvents="none"
            style={[styles.notes, !isExpanded && { maxHeight: COLLAPSED_HEIGHT }]}
          >
            <HtmlInput readonly defaultInput={data} onHeightChange={setContentHeight} />
          </View>
          {contentHeight > COLLAPSED_HEIGHT ? (
            <Icon
              name={isExpanded ? 'chevron-up' : 'chevron-down'}
              color={colors.primaryColor.background}
              style={styles.chevron}
            />
          ) : null}
        </Card>
      </TouchableOpacity>
    </View>
  );
};

const styles = StyleSheet.create({
  container: { width: '90%', alignSelf: 'center', marginVertical: 8 },
  card: { marginTop: 4, paddingVertical: 8, paddingLeft: 12, paddingRight: 12 },
  notes: { overflow: 'hidden' },
  chevron: { alignSelf: 'center', marginTop: 4 },
});
