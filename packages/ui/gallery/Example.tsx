/*
 * Lays out the gallery's samples: a titled block for a component and a wrapping row for small
 * ones.
 */
import { Text } from '@yav/ui';
import type { ReactNode } from 'react';
import { View } from 'react-native';

type ExampleProps = {
  name: string;
  /**
   * Makes the box exactly this high and drops the gap of 8 between children; without it the
   * content decides the height.
   */
  height?: number;
  children: ReactNode;
};

/** One component in its states, under its name. */
export function Example({ name, height, children }: ExampleProps) {
  return (
    <View style={{ marginBottom: 24 }}>
      <Text writingType="details" fontSize={12} style={{ marginLeft: 12, marginBottom: 6 }}>
        {name}
      </Text>
      <View style={height == null ? { gap: 8 } : { height }}>{children}</View>
    </View>
  );
}

export function Row({ children }: { children: ReactNode }) {
  return (
    <View
      style={{
        flexDirection: 'row',
        flexWrap: 'wrap',
        alignItems: 'center',
        gap: 12,
        paddingHorizontal: 12,
      }}
    >
      {children}
    </View>
  );
}
