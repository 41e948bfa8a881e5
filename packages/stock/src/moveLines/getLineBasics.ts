import type { RecordListTable, ServerRecord } from '@yav/core';
import { displayLine } from './displayLine';
import { type LineRoutes, useLineOpening } from './useLineOpening';

/** What the lists of lines have in common, be it of stock moves or of inventories. */
export const getLineBasics = (routes: LineRoutes) =>
  ({
    placeholder: 'Stock_SearchLine',
    displayRecord: displayLine,
    foldsSearch: true,
    useOpening: (item: ServerRecord) => {
      const { openLine, openFoundLine } = useLineOpening(routes, item);
      return { openRecord: openLine, openFound: openFoundLine };
    },
  }) satisfies Partial<RecordListTable<ServerRecord>>;
