import type { ControlEntrySampleLineRecord } from '../sampleLines/controlEntrySampleLineSlice';
import { ControlEntry, type FillingMethod } from './ControlEntry';

type Line = ControlEntrySampleLineRecord;

type Wanted = {
  selectedMode: FillingMethod;
  /** The line on the screen; without one the walk begins. */
  lineId?: number;
  /** The sample to begin with. */
  sampleId?: number;
};

/**
 * Where a line stands in the walk through all lines of an entry, group by group in the order in
 * which the groups first appear. Nothing if there are no lines.
 */
export function findLinePlace(lines: Line[], { selectedMode, lineId, sampleId }: Wanted) {
  const attribute = ControlEntry.getMethodAssociatedAttribut(selectedMode);
  if (!attribute || lines.length === 0) return undefined;

  const categoryOf = (line: Line) => line[attribute]?.id;
  const line =
    lines.find(({ id }) => id === lineId) ??
    lines.find((one) => sampleId != null && categoryOf(one) === sampleId) ??
    lines[0];
  const categoryId = categoryOf(line);
  const categoryIds = [...new Set(lines.map(categoryOf))];
  const getFirstOf = (index: number) =>
    index in categoryIds ? lines.find((one) => categoryOf(one) === categoryIds[index]) : undefined;

  const items = lines.filter((one) => categoryOf(one) === categoryId);
  const itemIndex = items.indexOf(line);
  const categoryIndex = categoryIds.indexOf(categoryId);
  return {
    line,
    categoryId,
    isFirstItem: itemIndex === 0,
    isLastItem: itemIndex === items.length - 1,
    next: items[itemIndex + 1] ?? getFirstOf(categoryIndex + 1),
    previous: items[itemIndex - 1] ?? getFirstOf(categoryIndex - 1),
  };
}
