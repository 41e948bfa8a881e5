/*
 * Turns the name of a writing type into the matching font of the active writing theme.
 */
import { useMemo } from 'react';
import { useWritingStyle } from './useWritingStyle';
import type { WritingStyle } from './writingThemes';

export type WritingType = 'title' | 'subtitle' | 'important' | 'details';

/** The font of a writing type; the default size alone for any other type. */
export function useWritingType(
  writingType?: WritingType | (string & {}) | null,
): Pick<WritingStyle, 'fontSize'> & Partial<WritingStyle> {
  const style = useWritingStyle();
  // The default case makes a new object, so without the memo its callers would get another style
  // at each draw.
  return useMemo(() => {
    switch (writingType) {
      case 'title':
        return style.title;
      case 'subtitle':
        return style.subTitle;
      case 'important':
        return style.textImportant;
      case 'details':
        return style.textDetails;
      // Also takes null and names in another case: with the default theme 'title' gives 18 and
      // bold, while 'Title' gives only { fontSize: 16 }.
      default:
        return { fontSize: style.defaultSize };
    }
  }, [style, writingType]);
}
