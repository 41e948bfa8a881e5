import { DropdownCard, HorizontalRule, Text } from '@yav/ui';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslator } from '../translations/useTranslator';
import { checkNullString } from '../values/texts';
import type { FormContentItem, FormContentPanel } from './FormConfig';
import { DEFAULT_COLSPAN } from './formLayout';
import { getZIndex, getZIndexStyle } from './formStacking';

type PanelProps = {
  renderItem: (item: FormContentItem) => ReactNode;
  formContent: FormContentItem[];
  _panel: FormContentPanel;
};

function getWidth(colSpan: number | undefined, isNested: boolean): ViewStyle['width'] {
  if (colSpan != null && colSpan >= 1 && colSpan < DEFAULT_COLSPAN) {
    return `${(colSpan / DEFAULT_COLSPAN) * 100}%`;
  }
  return isNested ? '90%' : '100%';
}

/** A group of fields and further panels. */
export function Panel({ renderItem, formContent, _panel: panel }: PanelProps) {
  const { t } = useTranslator();
  const { titleKey, direction: flexDirection = 'row', content = [], isCollapsible } = panel;
  const isNested = !checkNullString(panel.parent);
  const level = getZIndex(formContent, panel.key);
  const line: ViewStyle = {
    flexDirection,
    // A list that opens below a field leaves the ones beside it where they are.
    alignItems: flexDirection === 'row' ? 'flex-start' : 'center',
  };
  const layout: ViewStyle = {
    ...line,
    width: getWidth(panel.colSpan, isNested),
    paddingHorizontal: isNested ? 5 : 17,
  };

  // Empty panels keep their place free.
  if (content.length === 0) return <View style={[styles.spacer, layout]} />;

  const items = content.map(renderItem);
  const group = <View style={[styles.group, line, getZIndexStyle(level + 1)]}>{items}</View>;
  if (isCollapsible) {
    return <DropdownCard title={titleKey && t(titleKey)}>{group}</DropdownCard>;
  }
  if (titleKey == null) {
    return <View style={[styles.panel, layout, getZIndexStyle(level)]}>{items}</View>;
  }
  return (
    <View style={[styles.panel, layout, styles.titled, getZIndexStyle(level)]}>
      <Text fontSize={16} style={styles.title}>
        {t(titleKey)}
      </Text>
      <HorizontalRule style={styles.rule} />
      {group}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flexShrink: 1, columnGap: 8, justifyContent: 'center' },
  spacer: { flexShrink: 0 },
  titled: { flexDirection: 'column', alignItems: 'center' },
  group: { width: '100%', columnGap: 8, justifyContent: 'center' },
  title: { alignSelf: 'flex-start', margin: 10, fontWeight: 'bold' },
  rule: { width: '100%', marginVertical: 4 },
});
