/*
 * Previews the first lines of an editable list under a count of them all, and opens an alert with
 * the full list on demand. The only state held here is whether that alert is open. The lines
 * belong to the caller: a removal hands the remaining ones to `setLines`, and shows here once they
 * come back as `lines`.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ViewAllContainer } from '../cards/ViewAllContainer';
import { Text } from '../elements/Text';
import { useThemeColor } from '../theme/useThemeColor';
import type { Translator } from '../utils/texts';
import { NumberBubble } from '../values/NumberBubble';
import { AllLinesAlert } from './AllLinesAlert';
import type { EditListLine } from './EditListLine';
import { LineComponent } from './LineComponent';

/**
 * With five lines the header counts 5 and the preview draws three; the other two are reached
 * through the alert.
 */
const NB_PREVIEW_LINES = 3;

type ViewAllEditListProps = {
  title?: string;
  lines: EditListLine[];
  /** The line that is being edited. */
  currentLineId?: EditListLine['id'] | null;
  /**
   * Gets the complete new list, not the line that was removed.
   */
  setLines: (remainingLines: EditListLine[]) => void;
  handleEditLine: (line: EditListLine) => void;
  translator: Translator;
};

export function ViewAllEditList({
  title,
  lines,
  currentLineId,
  setLines,
  handleEditLine,
  translator,
}: ViewAllEditListProps) {
  const Colors = useThemeColor();
  const [isPopupOpen, setIsPopupOpen] = useState(false);
  const closePopup = useCallback(() => setIsPopupOpen(false), []);

  // A removal filters all of `lines`, not the slice that is drawn, so those beyond the preview are
  // kept. It goes by id: two lines with the same id would both disappear. The alert is mounted
  // only while it is open, so state that it holds begins anew each time.
  return (
    <ViewAllContainer
      disabled={lines.length === 0}
      onViewPress={() => setIsPopupOpen(true)}
      translator={translator}
      style={styles.container}
    >
      <View style={styles.header}>
        <Text>{title}</Text>
        <NumberBubble
          number={lines.length}
          color={Colors.primaryColor}
          isNeutralBackground
          style={styles.count}
        />
      </View>
      {lines.slice(0, NB_PREVIEW_LINES).map((line) => (
        <LineComponent
          key={line.id}
          line={line}
          isSelected={line.id === currentLineId}
          onEdit={() => handleEditLine(line)}
          onRemove={() => setLines(lines.filter(({ id }) => id !== line.id))}
        />
      ))}
      {isPopupOpen && (
        <AllLinesAlert
          title={title}
          lines={lines}
          setLines={setLines}
          handleEditLine={handleEditLine}
          onClose={closePopup}
          translator={translator}
        />
      )}
    </ViewAllContainer>
  );
}

const styles = StyleSheet.create({
  container: { width: '90%', alignSelf: 'center' },
  header: { flexDirection: 'row', alignItems: 'center' },
  count: { marginLeft: 10 },
});
