import { LinesCard, type LinesCardProps, type ServerRecord } from '@yav/core';
import { displayLine } from './displayLine';

type OwnTexts = 'displayLine' | 'searchPlaceholder' | 'actionTitle';

/** The lines of a move or inventory on its details screen. */
export const SearchLineContainer = <Line extends ServerRecord>(
  props: Omit<LinesCardProps<Line>, OwnTexts>,
) => (
  <LinesCard<Line>
    {...props}
    displayLine={displayLine}
    searchPlaceholder="Stock_SearchLine"
    actionTitle="Stock_AddLine"
  />
);
