import { ScannerAutocompleteSearch, type ServerRecord, useTranslator } from '@yav/core';
import { Icon, Text, useThemeColor, ViewAllContainer } from '@yav/ui';
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { displayLine } from './displayLine';

type SearchLineContainerProps<Line> = {
  title?: string;
  numberOfItems?: number | null;
  showAction?: boolean;
  onAction?: () => void;
  objectList?: Line[] | null;
  handleSelect: (line: Line) => void;
  /** Reloads `objectList`; must keep its identity. */
  handleSearch: (request: { page?: number; searchValue?: string | null }) => unknown;
  scanKey: string;
  onViewPress: () => void;
  renderItem: (line: Line, index: number) => ReactNode;
  /** The card shows the first line that passes, else the first one. */
  filterLine?: (line: Line) => boolean;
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

function AddIcon({ onPress }: { onPress?: () => void }) {
  const { primaryColor } = useThemeColor();
  const { t } = useTranslator();
  return (
    <Icon
      name="plus-lg"
      size={24}
      color={primaryColor.background}
      touchable
      accessibilityLabel={t('Stock_AddLine')}
      onPress={onPress}
    />
  );
}

/** The lines of a move or inventory on its details screen: one to go on with, and a search. */
export function SearchLineContainer<Line extends ServerRecord>({
  title,
  numberOfItems,
  showAction = false,
  onAction,
  objectList,
  handleSelect,
  handleSearch,
  scanKey,
  onViewPress,
  renderItem,
  filterLine = () => true,
  style,
}: SearchLineContainerProps<Line>) {
  const { t } = useTranslator();
  const [numberOfPicks, setNumberOfPicks] = useState(0);
  const lines = Array.isArray(objectList) ? objectList : [];
  const shownLine = lines.find(filterLine) ?? lines[0];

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
        {showAction && <AddIcon onPress={onAction} />}
      </View>
      <ScannerAutocompleteSearch<Line>
        objectList={objectList}
        onChangeValue={pickLine}
        fetchData={handleSearch}
        displayValue={displayLine}
        placeholder={t('Stock_SearchLine')}
        scanKeySearch={scanKey}
        isFocus
        oneFilter
        changeScreenAfter
        navigate={numberOfPicks}
        style={styles.search}
      />
      {shownLine && renderItem(shownLine, lines.indexOf(shownLine))}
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
});
