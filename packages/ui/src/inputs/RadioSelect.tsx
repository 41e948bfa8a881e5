import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { RadioButton } from '../elements/RadioButton';
import { Text } from '../elements/Text';
import { checkNullString } from '../utils/texts';

export type RadioSelectItem<Id = unknown> = { id: Id; title: string };

type RadioSelectProps<Id> = {
  items: RadioSelectItem<Id>[];
  defaultValue?: Id;
  onChange: (id: Id) => void;
  question?: string;
  direction?: 'row' | 'column';
  radioSize?: number;
  readonly?: boolean;
  style?: StyleProp<ViewStyle>;
  itemStyle?: StyleProp<ViewStyle>;
  radioButtonStyle?: StyleProp<ViewStyle>;
};

export const RadioSelect = <Id,>({
  items,
  defaultValue,
  onChange,
  question,
  direction = 'row',
  radioSize,
  readonly = false,
  style,
  itemStyle,
  radioButtonStyle,
}: RadioSelectProps<Id>) => {
  const [selected, setSelected] = useState(() => items.find(({ id }) => id === defaultValue));

  return (
    <View style={[styles.container, style]}>
      {checkNullString(question) ? null : <Text writingType="important">{question}</Text>}
      <View accessibilityRole="radiogroup" style={[styles.items, styles[direction], itemStyle]}>
        {items.map((item) => (
          <RadioButton
            key={String(item.id)}
            title={item.title}
            selected={selected != null && item.id === selected.id}
            size={radioSize}
            readonly={readonly}
            onPress={() => {
              setSelected(item);
              onChange(item.id);
            }}
            style={[styles.item, direction === 'column' && styles.wholeRow, radioButtonStyle]}
          />
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  container: { width: '90%', alignSelf: 'center' },
  items: { justifyContent: 'space-evenly' },
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  // A phone would wrap a column, too: in a pop-up it would go on beside itself.
  column: { flexDirection: 'column' },
  // A title that is too long for its share goes to a line of its own before a word breaks.
  item: { flexBasis: 'auto' },
  wholeRow: { flexShrink: 0 },
});
