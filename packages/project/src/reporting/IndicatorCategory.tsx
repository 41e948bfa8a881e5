import { useTranslator, useTwoDecimalFormat } from '@yav/core';
import { HorizontalRule, Icon, IndicatorChart, Text, useThemeColor } from '@yav/ui';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import type { ReportCategory } from './reportingSlice';

/** Figures under a heading that folds them away. */
export function IndicatorCategory({ title, indicatorList, subCategoryList }: ReportCategory) {
  const { t } = useTranslator();
  const { width } = useWindowDimensions();
  const { primaryColor } = useThemeColor();
  const [isExpanded, setIsExpanded] = useState(true);
  const format = useTwoDecimalFormat();

  return (
    <View style={styles.category}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityState={{ expanded: isExpanded }}
        style={styles.heading}
        onPress={() => setIsExpanded(!isExpanded)}
      >
        <Icon name={isExpanded ? 'chevron-up' : 'chevron-down'} color={primaryColor.background} />
        <Text writingType="title">{title}</Text>
        <HorizontalRule style={styles.rule} />
      </TouchableOpacity>
      {isExpanded && (
        <View style={styles.content}>
          {indicatorList
            ? indicatorList.map((indicator, index) => (
                <IndicatorChart
                  key={index}
                  widthGraph={width / 2}
                  datasets={[{ ...indicator, value: format(indicator.value) }]}
                  translator={t}
                />
              ))
            : subCategoryList?.map((category, index) => (
                <IndicatorCategory key={index} {...category} />
              ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  category: { width: '100%' },
  heading: {
    width: '90%',
    minHeight: 44,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
  },
  rule: { flex: 1 },
  content: { flexDirection: 'row', flexWrap: 'wrap' },
});
