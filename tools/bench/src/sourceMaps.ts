import { readFileSync } from 'node:fs';

type Map = { sources: string[]; mappings: string };
type MapFile = Map | { sections: { offset: { line: number }; map: Map }[] };

/** A piece of built code: where it begins, and the file that it was made of. */
export type Piece = { line: number; column: number; source?: string };

const DIGITS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/';

/** The numbers of a segment: digits of five bits, the lowest first, the first bit being the sign. */
function readNumbers(segment: string): number[] {
  const numbers: number[] = [];
  let value = 0;
  let factor = 1;
  for (const character of segment) {
    const digit = DIGITS.indexOf(character);
    value += (digit % 32) * factor;
    factor *= 32;
    if (digit >= 32) continue;
    numbers.push(value % 2 === 0 ? value / 2 : -(value - 1) / 2);
    value = 0;
    factor = 1;
  }
  return numbers;
}

function readMap({ sources, mappings }: Map, firstLine: number): Piece[] {
  let source = 0;
  return mappings.split(';').flatMap((segments, index) => {
    let column = 0;
    if (segments === '') return [];
    return segments.split(',').map((segment) => {
      const [columnStep, sourceStep] = readNumbers(segment);
      column += columnStep;
      source += sourceStep ?? 0;
      const name = sourceStep === undefined ? undefined : sources[source];
      return { line: firstLine + index, column, source: name };
    });
  });
}

/** The pieces of a built file, in their order. */
export function readPieces(builtFile: string): Piece[] {
  const file: MapFile = JSON.parse(readFileSync(`${builtFile}.map`, 'utf8'));
  const sections = 'sections' in file ? file.sections : [{ offset: { line: 0 }, map: file }];
  return sections.flatMap(({ offset, map }) => readMap(map, offset.line));
}

/** The package of this repository that a file belongs to: "stock". */
export const getPackage = (source?: string): string | undefined =>
  source?.match(/(?:^|\/)packages\/([^/]+)\//)?.[1];
