import { Icon, Text, useThemeColor, ViewAllContainer } from '@yav/ui';
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ScannerAutocompleteSearch } from '../scanning/ScannerAutocompleteSearch';
import { FailedRead } from '../screens/FailedReadScreen';
import type { TextKey } from '../translations/TextTable';
import { useTranslator } from '../translations/useTranslator';
import type { ServerRecord } from '../values/records';
import { getShownLine } from './getShownLine';

export type LinesCardProps<Line> = {
  title?: string;
  numberOfItems?: number | null;
  /** Of the icon that adds a line. */
  actionTitle: TextKey;
  showAction?: boolean;
  onAction?: () => void;
  objectList?: Line[] | null;
  /** A search is under way: a line that alone answers it may be the only one that was there before. */
  loadingList?: boolean;
  handleSelect: (line: Line) => void;
  /** Reloads `objectList`; must keep its identity. */
  handleSearch: (request: { page?: number; searchValue?: string | null }) => unknown;
  displayLine: (line: Line) => string;
  searchPlaceholder: TextKey;
  scanKey: string;
  onViewPress: () => void;
  renderItem: (line: Line, index: number) => ReactNode;
  /** The card shows the first line that passes, else the first one. */
  filterLine?: (line: Line) => boolean;
  /** Given when the lines could not be read. */
  onRetry?: () => void;
  style?: StyleProp<ViewStyle>;
};

function Indicator({ count }: { count: number }) {
  const { primaryColor } = useThemeColor();
  return (
    <View style={[styles.indicator, { borderColor: primaryColor.background }]}>
      <Text fontSize={14}>{count}</Text>
    </View>
  );
}

function AddIcon({ title, onPress }: { title: string; onPress?: () => void }) {
  const { primaryColor } = useThemeColor();
  return (
    <Icon
      name="plus-lg"
      size={24}
      color={primaryColor.background}
      touchable
      accessibilityLabel={title}
      onPress={onPress}
    />
  );
}

/** The lines of a record on its details screen: one to go on with, and a search. */
export function LinesCard<Line extends ServerRecord>({
  title,
  numberOfItems,
  actionTitle,
  showAction = false,
  onAction,
  objectList,
  loadingList,
  handleSelect,
  handleSearch,
  displayLine,
  searchPlaceholder,
  scanKey,
  onViewPress,
  renderItem,
  filterLine = () => true,
  onRetry,
  style,
}: LinesCardProps<Line>) {
  const { t } = useTranslator();
  const [numberOfPicks, setNumberOfPicks] = useState(0);
  const lines = Array.isArray(objectList) ? objectList : [];
  const shownLine = getShownLine(lines, filterLine);

  const pickLine = (line: Line | null) => {
    if (line == null) return;
    // Empties the field for the next scan.
    setNumberOfPicks((picks) => picks + 1);
    handleSelect(line);
  };

  return (
    <ViewAllContainer onViewPress={onViewPress} translator={t} style={style}>
      <View style={styles.header}>
        <Text writingType="title" style={styles.title}>
          {title}
        </Text>
        {numberOfItems != null && <Indicator count={numberOfItems} />}
        {showAction && <AddIcon title={t(actionTitle)} onPress={onAction} />}
      </View>
      <ScannerAutocompleteSearch<Line>
        objectList={objectList}
        loadingList={loadingList}
        onChangeValue={pickLine}
        fetchData={handleSearch}
        displayValue={displayLine}
        placeholder={t(searchPlaceholder)}
        scanKeySearch={scanKey}
        isFocus
        oneFilter
        changeScreenAfter
        navigate={numberOfPicks}
        style={styles.search}
      />
      {shownLine && renderItem(shownLine, lines.indexOf(shownLine))}
      {onRetry && <FailedRead onRetry={onRetry} />}
      {numberOfItems === 0 && !shownLine && !onRetry && (
        <Text style={styles.empty}>{t('Base_NoData')}</Text>
      )}
    </ViewAllContainer>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  title: { flex: 1 },
  indicator: {
    minWidth: 32,
    height: 32,
    paddingHorizontal: 6,
    borderRadius: 16,
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  search: { width: '100%' },
  empty: { textAlign: 'center', marginTop: 12 },
});
