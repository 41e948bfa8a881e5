import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from './Text';

type FittedTextProps = Omit<ComponentProps<typeof Text>, 'fontSize' | 'onLayout' | 'children'> & {
  maxSize: number;
  children: string;
};

const SAMPLE_SIZE = 20;
/** What phones round away. */
const ROUNDING = 0.98;

/**
 * One line, as large as its room allows. It is drawn unseen first, since each phone's font has its
 * own width, and again only when its length changes.
 */
export function FittedText({ maxSize, children, ...props }: FittedTextProps) {
  const [room, setRoom] = useState(0);
  const [sample, setSample] = useState({ length: 0, width: 0 });
  const isMeasured = room > 0 && sample.width > 0 && sample.length === children.length;
  const fontSize = isMeasured
    ? Math.min(maxSize, (ROUNDING * SAMPLE_SIZE * room) / sample.width)
    : SAMPLE_SIZE;

  return (
    <View onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)} style={styles.room}>
      <View style={!isMeasured && styles.unseen}>
        <Text
          {...props}
          numberOfLines={1}
          fontSize={fontSize}
          onLayout={({ nativeEvent }) => {
            if (isMeasured) return;
            setSample({ length: children.length, width: nativeEvent.layout.width });
          }}
        >
          {children}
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
