import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from './Text';

type FittedTextProps = Omit<ComponentProps<typeof Text>, 'fontSize' | 'onLayout' | 'children'> & {
  maxSize: number;
  text: string;
};

const SAMPLE_SIZE = 20;
/** What phones round away. */
const ROUNDING = 0.98;

/**
 * One line, as large as its room allows. It is drawn unseen first, since each phone's font has its
 * own width, and again when more than its digits change: a clock keeps its size while it runs.
 */
export function FittedText({ maxSize, text, ...props }: FittedTextProps) {
  const [room, setRoom] = useState(0);
  const [sample, setSample] = useState({ text: '', width: 0 });
  const sampleText = text.replace(/\d/g, '0');
  const isMeasured = room > 0 && sample.width > 0 && sample.text === sampleText;
  const fontSize = isMeasured
    ? Math.min(maxSize, (ROUNDING * SAMPLE_SIZE * room) / sample.width)
    : SAMPLE_SIZE;

  return (
    <View
      // A screen that goes behind another one is laid out without any width.
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width || room)}
      style={styles.room}
    >
      <View style={!isMeasured && styles.unseen}>
        <Text
          // What is told late of one text must not count for the next.
          key={sampleText}
          {...props}
          numberOfLines={1}
          fontSize={fontSize}
          onLayout={({ nativeEvent }) => {
            if (!isMeasured) setSample({ text: sampleText, width: nativeEvent.layout.width });
          }}
        >
          {isMeasured ? text : sampleText}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  room: { alignSelf: 'stretch', alignItems: 'center', overflow: 'hidden' },
  // As wide as it likes.
  unseen: { width: 2000, flexDirection: 'row', opacity: 0 },
});
