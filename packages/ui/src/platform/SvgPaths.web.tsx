import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { SvgPathsProps } from './SvgPaths';

type Images = Map<string, ViewStyle>;

const imagesByPaths = new WeakMap<SvgPathsProps['paths'], Images>();

function drawImage(paths: SvgPathsProps['paths'], color: string): ViewStyle {
  const strokes = paths.map(
    ({ d, evenOdd }) => `<path d="${d}" fill-rule="${evenOdd ? 'evenodd' : 'nonzero'}"/>`,
  );
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 16 16" fill="${color}">${strokes.join('')}</svg>`;
  const style = { backgroundImage: `url("data:image/svg+xml,${encodeURIComponent(svg)}")` };
  return style as ViewStyle;
}

/** An image is drawn once for all icons alike: with paths of their own, long lists stutter. */
function getImage(paths: SvgPathsProps['paths'], color: string): ViewStyle {
  const images: Images = imagesByPaths.get(paths) ?? new Map();
  imagesByPaths.set(paths, images);
  const image = images.get(color) ?? drawImage(paths, color);
  images.set(color, image);
  return image;
}

export const SvgPaths = ({ paths, size, color = 'black', style }: SvgPathsProps) => (
  <View style={[styles.box, { width: size, height: size }, getImage(paths, color), style]} />
);

const styles = StyleSheet.create({ box: { flexShrink: 0 } });
