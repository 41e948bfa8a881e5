import { readIconSheet } from '../../platform/readIconSheet';
import { commonIcons } from './commonIcons';
import { extraIcons } from './extraIcons';
import type { IconPath } from './IconTable';
import { parseIcon } from './parseIcon';

const drawnIcons = new Map(Object.entries(extraIcons));
let sheet: string | undefined;

function findMarkup(name: string): string | undefined {
  const common = commonIcons[name];
  if (common != null || sheet == null) {
    return common;
  }
  const start = sheet.indexOf(` id="${name}"`);
  return start < 0 ? undefined : sheet.slice(start, sheet.indexOf('</symbol>', start));
}

/** The strokes of an icon; null if there is none of that name, undefined before all are read. */
export function findIcon(name: string): IconPath[] | null | undefined {
  const drawn = drawnIcons.get(name);
  if (drawn) {
    return drawn;
  }
  const markup = findMarkup(name);
  if (markup == null) {
    return sheet == null ? undefined : null;
  }
  const paths = parseIcon(markup);
  drawnIcons.set(name, paths);
  return paths;
}

/** The whole set is a file beside the code: only few names are not among the common ones. */
export async function readAllIcons(): Promise<void> {
  sheet ??= await readIconSheet();
}
