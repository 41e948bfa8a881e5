/*
 * Turns the markup of one icon into path strokes, in the order of its tags. Circles and rectangles
 * are rewritten as path data, so that whoever draws an icon needs to know paths alone.
 */
import type { IconPath } from './IconTable';

/**
 * The blank before the name keeps d from matching within id, and x within rx.
 */
const getAttribute = (tag: string, name: string) =>
  new RegExp(`\\s${name}="([^"]*)"`).exec(tag)?.[1] ?? '';
/**
 * A missing attribute counts as 0, so a rectangle without rx gets square corners.
 */
const getNumbers = (tag: string, ...names: string[]) =>
  names.map((name) => Number(getAttribute(tag, name)));

const SHAPES: Record<string, (tag: string) => string> = {
  path: (tag) => getAttribute(tag, 'd'),
  circle: (tag) => {
    const [x, y, r] = getNumbers(tag, 'cx', 'cy', 'r');
    return `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0z`;
  },
  rect: (tag) => {
    const [x, y, width, height, r] = getNumbers(tag, 'x', 'y', 'width', 'height', 'rx');
    // The set only ever mirrors a rectangle upwards and moves it.
    const [, left, bottom] = /matrix\(1 0 0 -1 (\S+) (\S+)\)/.exec(tag) ?? [];
    // Mirrored, the lower edge becomes the upper one: y 2 and height 4 under a shift of 16 start
    // at 16 - 2 - 4 = 10.
    const [startX, startY] = bottom ? [x + Number(left), Number(bottom) - y - height] : [x, y];
    const corner = (dx: number, dy: number) => `a${r} ${r} 0 0 1 ${dx} ${dy}`;
    return [
      `M${startX + r} ${startY}h${width - 2 * r}${corner(r, r)}v${height - 2 * r}`,
      `${corner(-r, r)}h${2 * r - width}${corner(-r, -r)}v${2 * r - height}${corner(r, -r)}z`,
    ].join('');
  },
};

/** The strokes of an icon as the published set writes it. */
export const parseIcon = (markup: string): IconPath[] =>
  [...markup.matchAll(/<(path|circle|rect)\s[^>]*>/g)].map(([tag, shape]) => ({
    d: SHAPES[shape](tag),
    evenOdd: tag.includes('fill-rule="evenodd"'),
  }));
