/*
 * Draws a card's texts as a column, in their order. TextEntry picks one form for each entry:
 * nothing, the caller's own component, a plain Text, or a LabelText when there is an icon or an
 * indicator to show beside the value.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../elements/Text';
import { LabelText } from '../feedback/LabelText';
import { sortByOrder } from '../utils/lists';
import { getLineLimit } from '../utils/textScale';
import { checkNullString } from '../utils/texts';
import type { ObjectCardText, ObjectCardTextGroup } from './objectCardEntries';

/**
 * Defaults stand in for undefined only. Without numberOfLines a title gets 2 lines and another
 * text 1, while an explicit null stays null and lifts the limit of a plain Text.
 */
function TextEntry({
  displayText,
  indicatorText,
  iconName,
  size = 12,
  color,
  style,
  isTitle = false,
  numberOfLines = isTitle ? 2 : 1,
  hideIf = false,
  hideIfNull = false,
  customComponent,
}: ObjectCardText) {
  // Hides custom components too, as it is asked first; hideIfNull below comes too late for them.
  if (hideIf) {
    return null;
  }
  if (customComponent != null) {
    return customComponent;
  }
  // One of the two is enough to keep the entry: an indicator without a value is still drawn.
  if (hideIfNull && checkNullString(displayText) && checkNullString(indicatorText)) {
    return null;
  }
  // A title takes this branch even with an icon or indicator, and then shows neither.
  if (isTitle || (checkNullString(iconName) && checkNullString(indicatorText))) {
    return (
      <Text
        writingType={isTitle ? 'title' : 'subtitle'}
        numberOfLines={numberOfLines == null ? undefined : getLineLimit(numberOfLines)}
        style={[styles.text, style]}
      >
        {displayText}
      </Text>
    );
  }

  return (
    <LabelText
      iconName={iconName}
      size={size}
      color={color}
      title={indicatorText ?? undefined}
      value={displayText}
      textStyle={style}
      numberOfLines={numberOfLines}
    />
  );
}

export function ObjectCardTexts({ items, style }: ObjectCardTextGroup) {
  return (
    <View style={[styles.column, style]}>
      {sortByOrder(items).map((entry, index) => (
        <TextEntry key={index} {...entry} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 3, flexDirection: 'column', gap: 2 },
  text: { width: '100%' },
});
