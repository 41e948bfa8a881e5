/*
 * Draws one expense line whose gestures depend on the selection in the context. While it is off, a
 * long press starts it with this line; while it is on, a press adds or removes the line and a long
 * press ends it. A deleted line is also dropped from the selection, so its id can't reach a
 * report.
 */
import type { RecordCardProps } from '@yav/core';
import { Checkbox } from '@yav/ui';
import { memo, useContext, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { ExpenseLineDetailCard } from './ExpenseLineDetailCard';
import type { ExpenseLineRecord } from './ExpenseLineRecord';
import { LineSelectionContext } from './useLineSelection';

const SLIDE_MS = 800;

/** Slides aside for the check box while lines are selected. */
export const SelectableLine = memo(
  ({ record: line, onOpen }: RecordCardProps<ExpenseLineRecord>) => {
    // memo doesn't hold back changes of the context: each mounted card renders again when the
    // selection changes.
    const { isOn, ids, start, toggle, drop, end } = useContext(LineSelectionContext);
    // Created once for the life of the card. A card that mounts during a selection starts at 1,
    // already aside, and doesn't slide in.
    const [slide] = useState(() => new Animated.Value(isOn ? 1 : 0));
    useEffect(() => {
      Animated.timing(slide, {
        toValue: isOn ? 1 : 0,
        duration: SLIDE_MS,
        useNativeDriver: false,
      }).start();
    }, [slide, isOn]);
    // Halfway, a value of 0.5 gives 6.5%. The native driver can't animate left, which is why it is
    // switched off above.
    const left = slide.interpolate({ inputRange: [0, 1], outputRange: ['0%', '13%'] });
    const isSelected = ids.includes(line.id);

    return (
      <View>
        {isOn && (
          <Checkbox
            isDefaultChecked={isSelected}
            onChange={() => toggle(line.id)}
            style={styles.checkbox}
          />
        )}
        <Animated.View style={{ left }}>
          <ExpenseLineDetailCard
            line={line}
            onEdit={() => onOpen(line)}
            onDeleted={() => drop(line.id)}
            onPress={isOn ? () => toggle(line.id) : undefined}
            onLongPress={() => (isOn ? end() : start(line.id))}
          />
        </Animated.View>
      </View>
    );
  },
);

const styles = StyleSheet.create({
  checkbox: { position: 'absolute', left: 8, top: 0, bottom: 0, justifyContent: 'center' },
});
