import { useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { SvgPathsProps } from './SvgPaths';

type Paths = SvgPathsProps['paths'];

/** By colour; null for an icon that was drawn once so far. */
const imagesByPaths = new WeakMap<Paths, Map<string, ViewStyle | null>>();

function getImages(paths: Paths) {
  const images = imagesByPaths.get(paths) ?? new Map<string, ViewStyle | null>();
  imagesByPaths.set(paths, images);
  return images;
}

function createImage(paths: Paths, color: string): ViewStyle {
  const strokes = paths.map(
    ({ d, evenOdd }) => `<path d="${d}" fill-rule="${evenOdd ? 'evenodd' : 'nonzero'}"/>`,
  );
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 16 16" fill="${color}">${strokes.join('')}</svg>`;
  const style = { backgroundImage: `url("data:image/svg+xml,${encodeURIComponent(svg)}")` };
  return style as ViewStyle;
}

/** True from the second icon of a kind on. */
function isDrawnAgain(paths: Paths, color: string) {
  const images = getImages(paths);
  const isKnown = images.has(color);
  if (!isKnown) images.set(color, null);
  return isKnown;
}

function getSharedImage(paths: Paths, color: string) {
  const images = getImages(paths);
  const image = images.get(color) ?? createImage(paths, color);
  images.set(color, image);
  return image;
}

/**
 * The rows of a list share one image for an icon: with paths of their own they stutter. An image
 * takes longer to make than the paths of a single icon.
 */
export function SvgPaths({ paths, size, color = 'black', style }: SvgPathsProps) {
  const [isShared] = useState(() => isDrawnAgain(paths, color));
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
