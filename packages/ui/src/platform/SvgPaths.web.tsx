import { useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { SvgPathsProps } from './SvgPaths';

type Paths = SvgPathsProps['paths'];

/** By colour; null for an icon that was drawn once so far. */
const imagesByPaths = new WeakMap<Paths, Map<string, ViewStyle | null>>();

function createImage(paths: Paths, color: string): ViewStyle {
  const strokes = paths.map(
    ({ d, evenOdd }) => `<path d="${d}" fill-rule="${evenOdd ? 'evenodd' : 'nonzero'}"/>`,
  );
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 16 16" fill="${color}">${strokes.join('')}</svg>`;
  const style = { backgroundImage: `url("data:image/svg+xml,${encodeURIComponent(svg)}")` };
  return style as ViewStyle;
}

/**
 * The rows of a list share one image for an icon: with paths of their own they stutter. An image
 * takes longer to make than the paths of a single icon.
 */
function getSharedImage(paths: Paths, color: string): ViewStyle | null {
  const images = imagesByPaths.get(paths) ?? new Map();
  imagesByPaths.set(paths, images);
  const image = images.has(color) ? (images.get(color) ?? createImage(paths, color)) : null;
  images.set(color, image);
  return image;
}

export function SvgPaths({ paths, size, color = 'black', style }: SvgPathsProps) {
  const [isShared] = useState(() => getSharedImage(paths, color) !== null);
  return (
    <View
      style={[
        styles.box,
        { width: size, height: size },
        isShared && getSharedImage(paths, color),
        style,
      ]}
    >
      {!isShared && (
        <svg width="100%" height="100%" viewBox="0 0 16 16" fill={color} aria-hidden>
          {paths.map(({ d, evenOdd }, index) => (
            <path key={index} d={d} fillRule={evenOdd ? 'evenodd' : 'nonzero'} />
          ))}
        </svg>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ box: { flexShrink: 0 } });
