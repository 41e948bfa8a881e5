import { StyleSheet, View } from 'react-native';
import type { SvgPathsProps } from './SvgPaths';

/** The browser draws paths by itself. */
export function SvgPaths({ paths, size, color = 'black', style }: SvgPathsProps) {
  return (
    <View style={[styles.box, { width: size, height: size }, style]}>
      <svg width="100%" height="100%" viewBox="0 0 16 16" fill={color} aria-hidden>
        {paths.map(({ d, evenOdd }, index) => (
          <path key={index} d={d} fillRule={evenOdd ? 'evenodd' : 'nonzero'} />
        ))}
      </svg>
    </View>
  );
}

const styles = StyleSheet.create({ box: { flexShrink: 0 } });
