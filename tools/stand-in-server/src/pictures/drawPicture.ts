/*
 * Draws small pictograms as PNG images from a table of strokes and rings in a square of 100 by
 * 100. For each pixel, the distance to the nearest shape gives a coverage, which mixes the
 * drawing's colour into a light background. A tint varies the colour, so one drawing serves for
 * many records. Finished images stay in a map under name and tint, so each pair is computed once.
 */
import { encodePng } from './encodePng.ts';

/** In a square of 100: a stroke between two points, or a ring around one. */
type Stroke = [x1: number, y1: number, x2: number, y2: number, width?: number];
type Ring = [x: number, y: number, radius: number, width?: number];
type Drawing = { color: [number, number, number]; strokes?: Stroke[]; rings?: Ring[] };

/**
 * Eight diameters, 22.5 degrees apart, look like sixteen spokes. They reach 30 from the centre,
 * just short of the rim, whose inner edge is at 34 - 2.5 = 31.5.
 */
const spokes: Stroke[] = Array.from({ length: 8 }, (_, index) => {
  const angle = (index * Math.PI) / 8;
  const [x, y] = [30 * Math.cos(angle), 30 * Math.sin(angle)];
  return [50 - x, 50 - y, 50 + x, 50 + y, 1];
});

const drawings: Record<string, Drawing> = {
  logo: {
    color: [34, 92, 120],
    rings: [
      [30, 62, 17, 6],
      [70, 62, 17, 6],
    ],
    strokes: [
      [30, 62, 44, 34, 6],
      [44, 34, 70, 62, 6],
    ],
  },
  bicycle: {
    color: [34, 92, 120],
    rings: [
      [26, 62, 17, 3],
      [74, 62, 17, 3],
    ],
    strokes: [
      [26, 62, 40, 40],
      [40, 40, 66, 40],
      [66, 40, 48, 62],
      [48, 62, 26, 62],
      [48, 62, 38, 34],
      [74, 62, 64, 32],
      [33, 34, 43, 34],
      [64, 32, 72, 32],
    ],
  },
  frame: {
    color: [122, 74, 52],
    strokes: [
      [18, 66, 38, 34, 3],
      [38, 34, 74, 34, 4],
      [74, 34, 48, 68, 4],
      [48, 68, 18, 66, 3],
      [48, 68, 35, 26, 4],
      [74, 34, 82, 68, 3],
    ],
  },
  wheel: {
    color: [70, 78, 88],
    rings: [
      [50, 50, 34, 5],
      [50, 50, 5, 4],
    ],
    strokes: spokes,
  },
  tyre: {
    color: [46, 50, 56],
    rings: [
      [50, 50, 32, 11],
      [50, 50, 24, 2],
    ],
  },
  drivetrain: {
    color: [92, 100, 58],
    rings: [
      [32, 52, 18, 5],
      [74, 52, 9, 4],
    ],
    strokes: [
      [32, 34, 74, 43, 2],
      [32, 70, 74, 61, 2],
      [32, 52, 46, 78, 4],
    ],
  },
  brake: {
    color: [150, 52, 48],
    rings: [
      [48, 52, 28, 4],
      [48, 52, 12, 4],
    ],
    strokes: [[72, 26, 84, 44, 10]],
  },
  saddle: {
    color: [128, 84, 44],
    strokes: [
      [20, 36, 40, 38, 14],
      [40, 38, 82, 40, 7],
      [44, 42, 44, 80, 5],
    ],
  },
  accessory: {
    color: [176, 128, 32],
    rings: [[50, 52, 24, 6]],
    strokes: [
      [50, 28, 50, 18, 5],
      [32, 52, 68, 52, 4],
    ],
  },
  workshop: { color: [64, 92, 84], rings: [[28, 30, 11, 6]], strokes: [[36, 38, 78, 80, 9]] },
  person: { color: [84, 88, 132], rings: [[50, 36, 8, 16]], strokes: [[32, 80, 68, 80, 26]] },
};

/**
 * Projects the point onto the stroke and limits the result to the stretch between its ends, which
 * also makes the ends round. For a stroke of no length the divisor would be 0; the 1 in its place
 * makes this the distance to a single point.
 */
function distanceToStroke(x: number, y: number, [x1, y1, x2, y2]: Stroke): number {
  const [dx, dy] = [x2 - x1, y2 - y1];
  const along = ((x - x1) * dx + (y - y1) * dy) / (dx * dx + dy * dy || 1);
  const part = Math.min(1, Math.max(0, along));
  return Math.hypot(x - x1 - part * dx, y - y1 - part * dy);
}

/** How much of a point the drawing covers, from 0 to 1, with soft edges. */
function coverage(
  x: number,
  y: number,
  { strokes = [], rings = [] }: Drawing,
  edge: number,
): number {
  // A depth is positive inside a shape and negative outside. For a stroke of width 4, a point 1
  // away from its middle line has depth 2 - 1 = 1. The deepest shape counts, so overlapping ones
  // merge without a seam.
  const depths = [
    ...strokes.map((stroke) => (stroke[4] ?? 3) / 2 - distanceToStroke(x, y, stroke)),
    ...rings.map(
      ([cx, cy, radius, width = 3]) => width / 2 - Math.abs(Math.hypot(x - cx, y - cy) - radius),
    ),
  ];
  // The edge is the size of one pixel: a point right on the outline is covered by 0.5, and half a
  // pixel further in or out it reaches 1 or 0.
  return Math.min(1, Math.max(0, Math.max(...depths) / edge + 0.5));
}

/**
 * Callers that ask for the same picture share one buffer, so they must not write to it.
 */
const pictures = new Map<string, Buffer>();

/** The same drawing comes in many colours: the tint turns and lightens its own one. */
function tinted([red, green, blue]: Drawing['color'], tint: number): number[] {
  // Expects a whole tint from 0 up. The order of the channels repeats after 3 and the lightening
  // after 5, which gives 15 variants. Tint 4 takes the second order and moves each value 32% of
  // the way to 230, so 34 becomes about 97.
  const turned = [
    [red, green, blue],
    [green, blue, red],
    [blue, red, green],
  ][tint % 3];
  const light = (tint % 5) * 0.08;
  return turned.map((value) => value + (230 - value) * light);
}

export function drawPicture(name: string, tint = 0): Buffer {
  const size = 240;
  const key = `${name} ${tint}`;
  const known = pictures.get(key);
  if (known) return known;
  // An unknown name is drawn as an accessory instead of failing, and is remembered under its own
  // name.
  const drawing = drawings[name] ?? drawings.accessory;
  const pixels = Buffer.alloc(size * size * 3);
  const color = tinted(drawing.color, tint);
  const scale = 100 / size;
  for (let row = 0; row < size; row += 1) {
    for (let column = 0; column < size; column += 1) {
      // Measures at the middle of the pixel, hence the 0.5, and converts to the units of the
      // drawings: one pixel is 100 / 240 of them.
      const part = coverage((column + 0.5) * scale, (row + 0.5) * scale, drawing, scale);
      const shade = color.map((value) => Math.round(246 + (value - 246) * part));
      pixels.set(shade, (row * size + column) * 3);
    }
  }
  const picture = encodePng(size, size, pixels);
  pictures.set(key, picture);
  return picture;
}
