import { useEffect, useRef, useState } from 'react';
import {
  Animated,
  Platform,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Text } from '../elements/Text';
import { Passing } from '../platform/Passing';
import { useThemeColor } from '../theme/useThemeColor';
import { castShadow } from '../utils/castShadow';
import { getReadableColor } from '../utils/colors';
import { readNumber } from '../utils/numbers';
import {
  type ColorRepartition,
  getFillWidth,
  getPercent,
  getProgressColor,
} from './progressBarMeasures';

type ProgressBarProps = {
  value?: number;
  total?: number;
  showPercent?: boolean;
  centeredPercent?: boolean;
  colorRepartition?: ColorRepartition;
  height?: number;
  stripe?: boolean;
  stripeDuration?: number;
  stripeWidth?: number;
  style?: StyleProp<ViewStyle>;
  styleTxt?: StyleProp<TextStyle>;
};

const GROWTH_DURATION = 500;
const TEXT_GAP = 5;
const useNativeDriver = Platform.OS !== 'web';

export function ProgressBar({
  value = 0,
  total = 100,
  showPercent = true,
  centeredPercent = false,
  colorRepartition,
  height = 30,
  stripe = true,
  stripeDuration = 1000,
  stripeWidth = 40,
  style,
  styleTxt,
}: ProgressBarProps) {
  const colors = useThemeColor();
  const [barWidth, setBarWidth] = useState(0);
  const [textWidth, setTextWidth] = useState(0);
  const drawnWidth = useRef(new Animated.Value(0)).current;

  const numericValue = readNumber(value);
  const numericTotal = readNumber(total);
  const percent = getPercent(numericValue, numericTotal, barWidth);
  const fillWidth = getFillWidth(numericValue, numericTotal, barWidth);
  const color = getProgressColor(percent, colors, colorRepartition);

  useEffect(() => {
    const animation = Animated.timing(drawnWidth, {
      toValue: fillWidth,
      duration: GROWTH_DURATION,
      useNativeDriver,
    });
    animation.start();

    return () => animation.stop();
  }, [fillWidth, drawnWidth]);

  const isTextInside = fillWidth - 1.3 * textWidth >= 0;
  const isOnFill = centeredPercent ? fillWidth > barWidth / 2 : isTextInside;
  const textPlace: ViewStyle = centeredPercent
    ? { left: '45%' }
    : isTextInside
      ? // Not the width itself: the text would be measured as what fits into it.
        { left: 0, minWidth: fillWidth, alignItems: 'center' }
      : { left: fillWidth + TEXT_GAP };

  return (
    <View
      accessibilityRole="progressbar"
      accessibilityValue={{ min: 0, max: numericTotal, now: numericValue }}
      onLayout={({ nativeEvent }) => setBarWidth(Math.max(0, nativeEvent.layout.width - 2))}
      style={[
        styles.bar,
        {
          height: height + 2,
          backgroundColor: colors.backgroundColor,
          borderColor: colors.secondaryColor.background,
          ...castShadow(colors.secondaryColor.background, 0.3, 2),
        },
        style,
      ]}
    >
      <View style={[styles.track, { height }]}>
        {/* Drawn full width and slid in: moving is free, while a changing width lays out anew. */}
        <Animated.View
          testID="progressBarFill"
          style={[
            styles.fill,
            {
              height,
              width: barWidth,
              left: -barWidth,
              backgroundColor: color.background,
              transform: [{ translateX: drawnWidth }],
            },
          ]}
        />
        {stripe && fillWidth > 0 && fillWidth < barWidth && (
          <View style={[styles.stripeArea, { width: fillWidth, height }]}>
            <Passing
              from={-stripeWidth}
              to={fillWidth}
              duration={stripeDuration}
              style={[styles.stripe, { width: stripeWidth, height }]}
            />
          </View>
        )}
      </View>
      <View style={[styles.text, textPlace]} pointerEvents="none">
        <View onLayout={({ nativeEvent }) => setTextWidth(nativeEvent.layout.width)}>
          <Text
            // The bar doesn't grow with the phone's letters.
            allowFontScaling={false}
            numberOfLines={1}
            fontSize={14}
            textColor={isOnFill ? getReadableColor(color.foreground, color.background) : undefined}
            style={styleTxt}
          >
            {showPercent ? `${percent.toFixed(2)}%` : `${value ?? 0}/${total ?? 0}`}
          </Text>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    width: '100%',
    borderWidth: 1,
    borderRadius: 8,
    elevation: 1,
  },
  track: { overflow: 'hidden', borderRadius: 7 },
  fill: { position: 'absolute', borderRadius: 7 },
  stripeArea: { position: 'absolute', left: 0, overflow: 'hidden', borderRadius: 7 },
  stripe: { backgroundColor: '#FFFFFF', opacity: 0.5 },
  text: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
});
