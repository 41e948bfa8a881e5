/*
 * Draws records as a table whose columns scroll sideways when they are wider than the card. The
 * header and the records go through the same `drawRow`, which gives them equal widths and so keeps
 * the columns aligned; only the content of the cells differs. Without columns nothing is drawn,
 * while without records the header stays above a text that says so.
 */
import type { ReactNode } from 'react';
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Card } from '../elements/Card';
import { Text } from '../elements/Text';
import { useThemeColor } from '../theme/useThemeColor';
import { getField } from '../utils/lists';
import { getTextScale } from '../utils/textScale';
import type { Translator } from '../utils/texts';
import { checkNullString } from '../utils/texts';

const MIN_COLUMN_WIDTH = 70;

export type GridColumn<T = unknown> = {
  /** Name of the field that the column shows. */
  key: string;
  title: string;
  /**
   * Taken as given, even below the minimum width, and then multiplied by the text scale.
   */
  width?: number;
  /**
   * A null or undefined result falls back to the field named by `key`; an empty string leaves the
   * cell blank.
   */
  getValue?: (record: T) => ReactNode;
};

type GridViewProps<T = unknown> = {
  columns?: GridColumn<T>[] | null;
  data?: T[] | null;
  title?: string;
  style?: StyleProp<ViewStyle>;
  translator?: Translator;
};

type CellViewProps = {
  width: number;
  isLastColumn: boolean;
  isLastRow: boolean;
  children: ReactNode;
};

/**
 * A cell draws only its right and bottom lines, so neighbours never double them, and the outer
 * edge of the table stays open.
 */
function CellView({ width, isLastColumn, isLastRow, children }: CellViewProps) {
  const Colors = useThemeColor();
  return (
    <View
      style={[
        styles.cell,
        {
          width,
          borderColor: Colors.secondaryColor.background,
          borderRightWidth: isLastColumn ? 0 : 1,
          borderBottomWidth: isLastRow ? 0 : 1,
        },
      ]}
    >
      {children}
    </View>
  );
}

function getCellText<T>(record: T, { key, getValue }: GridColumn<T>): ReactNode {
  const value = getValue?.(record) ?? getField(record, key);
  // React draws nothing for true and false, so they are turned into words. A 0 passes through and
  // is shown.
  return typeof value === 'boolean' ? String(value) : (value as ReactNode);
}

/**
 * Without a translator the key of the text is shown itself.
 */
const giveKeyBack: Translator = (key) => key;

export function GridView<T>({
  columns,
  data,
  title,
  style,
  translator = giveKeyBack,
}: GridViewProps<T>) {
  const window = useWindowDimensions();
  if (!Array.isArray(columns) || columns.length === 0) {
    return null;
  }
  // The 0.85 is the container's 90% less the card's padding of 2.5% on both sides. In a window 400
  // wide, 4 columns get 85 each; 6 would get about 57, so they take 70 and the table scrolls.
  const defaultWidth = Math.max((window.width * 0.85) / columns.length, MIN_COLUMN_WIDTH);
  const rows = Array.isArray(data) ? data : [];

  // Keys must differ between columns, as they also identify the cells to React. The header passes
  // false for `isLastRow` and so keeps its bottom line even when no record follows.
  const drawRow = (drawCell: (column: GridColumn<T>) => ReactNode, isLastRow: boolean) =>
    columns.map((column, index) => (
      <CellView
        key={column.key}
        width={(column.width ?? defaultWidth) * getTextScale()}
        isLastColumn={index === columns.length - 1}
        isLastRow={isLastRow}
      >
        {drawCell(column)}
      </CellView>
    ));

  return (
    <View style={styles.container}>
      {!checkNullString(title) && <Text style={styles.title}>{title}</Text>}
      <Card style={[styles.card, { paddingHorizontal: window.width * 0.025 }, style]}>
        <ScrollView horizontal>
          <View>
            <View style={styles.row}>
              {drawRow(
                (column) => (
                  <Text writingType="title" fontSize={16} style={styles.centred}>
                    {column.title}
                  </Text>
                ),
                false,
              )}
            </View>
            {rows.map((record, index) => (
              <View key={index} style={styles.row}>
                {drawRow(
                  (column) => (
                    <Text>{getCellText(record, column)}</Text>
                  ),
                  index === rows.length - 1,
                )}
              </View>
            ))}
          </View>
        </ScrollView>
        {/* Within the scrolled columns it could stand out of sight. */}
        {rows.length === 0 && (
          <Text writingType="details" fontSize={14} style={styles.noData}>
            {translator('Base_NoData')}
          </Text>
        )}
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { width: '90%', alignSelf: 'center', margin: 2 },
  title: { marginLeft: 10 },
  card: { paddingLeft: undefined, paddingRight: undefined },
  row: { flexDirection: 'row' },
  cell: { padding: 5 },
  centred: { textAlign: 'center' },
  noData: { textAlign: 'center', marginVertical: 4 },
});
