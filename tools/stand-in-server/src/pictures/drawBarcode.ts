/*
 * Turns a code of thirteen digits into a PNG image of its bars. The digits first become a string
 * of ones and zeros, one for each module, and the drawing then paints a black column for each one
 * on a white ground. The check digit is neither computed nor compared, so the caller has to pass a
 * valid code.
 */
import { encodePng } from './encodePng.ts';

/**
 * The other two digit sets are derived from this one: 0 is 0001101 here, 1110010 inverted for the
 * right half, and 0100111 when that is mirrored for a G.
 */
const odd = [
  '0001101',
  '0011001',
  '0010011',
  '0111101',
  '0100011',
  '0110001',
  '0101111',
  '0111011',
  '0110111',
  '0001011',
];
const parities = [
  'LLLLLL',
  'LLGLGG',
  'LLGGLG',
  'LLGGGL',
  'LGLLGG',
  'LGGLLG',
  'LGGGLL',
  'LGLGLG',
  'LGLGGL',
  'LGGLGL',
];

const inverted = (bars: string) => bars.replace(/./g, (bar) => (bar === '1' ? '0' : '1'));
const mirrored = (bars: string) => [...bars].reverse().join('');

function barsOf(code: string): string {
  // The first digit gets no bars of its own: it selects the row of parities by which the next six
  // are drawn.
  const [first, ...digits] = [...code].map(Number);
  const left = digits
    .slice(0, 6)
    .map((digit, index) =>
      parities[first][index] === 'L' ? odd[digit] : mirrored(inverted(odd[digit])),
    );
  const right = digits.slice(6).map((digit) => inverted(odd[digit]));
  return `101${left.join('')}01010${right.join('')}101`;
}

/** Draws an EAN-13 code that scanners read. */
export function drawBarcode(code: string): Buffer {
  // The code takes 3 + 42 + 5 + 42 + 3 = 95 modules. With 11 blank ones on each side, which
  // scanners need to find its ends, that makes 117, or 468 pixels at scale 4.
  const bars = `${'0'.repeat(11)}${barsOf(code)}${'0'.repeat(11)}`;
  const [scale, height] = [4, 220];
  const width = bars.length * scale;
  const pixels = Buffer.alloc(width * height * 3, 255);
  for (let row = 20; row < height - 20; row += 1) {
    for (let column = 0; column < width; column += 1) {
      if (bars[Math.floor(column / scale)] === '1') {
        pixels.fill(0, (row * width + column) * 3, (row * width + column + 1) * 3);
      }
    }
  }
  return encodePng(width, height, pixels);
}
