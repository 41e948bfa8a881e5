import type { Device } from '../Device.ts';
import { PIXELS_PER_POINT, type View } from '../Screen.ts';

type Size = { width: number; height: number };

/** The drawing in place of its picture: how big that is, and where there is ink on it, in pixels. */
export type Drawing = Size & { ink: [x: number, y: number][] };

const getPoints = ({ props, children }: View): [number, number][] => [
  ...[...(props.d ?? '').matchAll(/([\d.]+) ([\d.]+)/g)].map(([, x, y]): [number, number] => [
    Number(x),
    Number(y),
  ]),
  ...children.flatMap(getPoints),
];

/**
 * react-native-svg: `SvgView.java`. A picture of another size than the view's isn't scaled, but cut,
 * unless the drawing has a view box. Simpler: it gives a `Drawing`, not a PNG.
 */
export const createSvg = ({ screen }: Device) => ({
  toDataURL: (tag: number, size: Size | null | undefined, callback: (base64: string) => void) => {
    const view = screen.getShown().find((each) => each.tag === tag)!;
    const { width, height, vbWidth, vbHeight } = view.props;
    const picture = {
      width: size?.width ?? width * PIXELS_PER_POINT,
      height: size?.height ?? height * PIXELS_PER_POINT,
    };
    const scale = vbWidth
      ? Math.min(picture.width / vbWidth, picture.height / vbHeight)
      : PIXELS_PER_POINT;
    const ink = getPoints(view)
      .map(([x, y]): [number, number] => [x * scale, y * scale])
      .filter(([x, y]) => x < picture.width && y < picture.height);
    const drawing: Drawing = { ...picture, ink };
    callback(Buffer.from(JSON.stringify(drawing)).toString('base64'));
  },
});
