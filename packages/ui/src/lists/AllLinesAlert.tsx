/*
 * Lists the lines of an edited list in a dialog with a checkbox before each, so that several can
 * be removed in one go or a single one picked for editing. The ticked lines that
 * CheckboxScrollList reports are held in state here. Only the confirm button acts on them: it
 * filters them out of `lines`, gives the remainder to `setLines` and closes.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Icon } from '../elements/Icon';
import { Text } from '../elements/Text';
import { Alert } from '../feedback/Alert';
import type { RowInfo } from '../platform/VirtualList';
import { useThemeColor } from '../theme/useThemeColor';
import type { Translator } from '../utils/texts';
import { CheckboxScrollList } from './CheckboxScrollList';
import type { EditListLine } from './EditListLine';

type AllLinesAlertProps = {
  title?: string;
  lines: EditListLine[];
  setLines: (remainingLines: EditListLine[]) => void;
  handleEditLine: (line: EditListLine) => void;
  onClose: () => void;
  translator: Translator;
};

/** All lines of an edited list, to remove several at once. Mounted while it is open. */
export function AllLinesAlert({
  title,
  lines,
  setLines,
  handleEditLine,
  onClose,
  translator,
}: AllLinesAlertProps) {
  const Colors = useThemeColor();
  const { height } = useWindowDimensions();
  const [checkedLines, setCheckedLines] = useState<EditListLine[]>([]);

  const removeCheckedLines = () => {
    const checkedIds = new Set(checkedLines.map(({ id }) => id));
    setLines(lines.filter(({ id }) => !checkedIds.has(id)));
    onClose();
  };
  // Each tick renders this component again. A new function here would make every memoised row of
  // CheckboxScrollList draw anew, so the caller's two handlers should keep their identity as well.
  const renderLine = useCallback(
    ({ item }: RowInfo<EditListLine>) => (
      <View style={styles.row}>
        <View style={styles.line}>
          <Text writingType="important" style={styles.name}>
            {item.name}
          </Text>
          <Text style={styles.quantity}>{`${item.qty} ${item.unitName ?? ''}`}</Text>
          <Icon
            name="pencil-fill"
            size={20}
            touchable
            onPress={() => {
              // On this path `setLines` isn't called, so lines that were ticked before stay in the
              // list.
              onClose();
              handleEditLine(item);
            }}
          />
        </View>
        {item.nameDetails != null && <Text writingType="details">{item.nameDetails}</Text>}
      </View>
    ),
    [handleEditLine, onClose],
  );

  return (
    <Alert
      visible
      title={title}
      translator={translator}
      style={{ height: height * 0.7 }}
      cancelButtonConfig={{ showInHeader: true, onPress: onClose }}
      confirmButtonConfig={{
        title: translator('Base_Remove'),
        iconName: 'trash3-fill',
        width: '45%',
        color: Colors.warningColor,
        onPress: removeCheckedLines,
      }}
    >
      <CheckboxScrollList
        data={lines}
        renderItem={renderLine}
        onCheckedChange={setCheckedLines}
        translator={translator}
      />
    </Alert>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 45, justifyContent: 'center' },
  line: { flexDirection: 'row', alignItems: 'center' },
  name: { flex: 4, marginRight: 8 },
  quantity: { flex: 2 },
});
