/*
 * Finds values in selections and records in lists, and gives them titles, colours and chip items.
 * The hook takes the theme colours and the translator from their own hooks and builds all helpers
 * over that pair. They stay the same functions until one of the two changes, so other hooks such
 * as `useStateLook` can list them as dependencies.
 */
import { type Color, type ThemeColors, useThemeColor } from '@yav/ui';
import { useMemo } from 'react';
import { type TextTranslator, useTranslator } from '../translations/useTranslator';
import type { LooseRecord } from '../values/records';
import { getRandomColor } from './getRandomColor';
import type { Selection } from './SelectionTable';
import type { SelectionItem } from './TypeObject';

type MaybeSelection = Partial<Selection> | null | undefined;
type SelectedItem = { key: unknown };

export type ChipItem = {
  title: string | null;
  color: Color | null;
  value: unknown;
  key: unknown;
  isActive: boolean;
};

/**
 * Compares strictly: the string '2' doesn't find an item whose value is the number 2.
 */
const findItem = (selection: MaybeSelection, value: unknown): SelectionItem | undefined =>
  selection?.list?.find((item) => item.value === value);

function getNamedColor(themeColors: ThemeColors, name?: string | null): Color | undefined {
  // Without a name this is undefined, which equals no entry, so the result is undefined too.
  const wanted = name?.toLowerCase();
  const [, color] =
    Object.entries(themeColors).find(([entry]) => entry.toLowerCase() === wanted) ?? [];
  // Theme entries can also be plain strings. Such a match counts as no colour, and the caller
  // falls back to the place of the item.
  return typeof color === 'object' ? color : undefined;
}

const isSelected = (selectedItems: SelectedItem[] | null | undefined, key: unknown) =>
  selectedItems?.some((selected) => selected.key === key) ?? false;

function createTypeHelpers(themeColors: ThemeColors, translator: TextTranslator) {
  const getItemTitle = (selection: MaybeSelection, value: unknown): string | null => {
    const title = findItem(selection, value)?.title;
    // An unknown value and an item without a title both give null, and the translator isn't asked.
    return title ? translator.t(title) : null;
  };

  const getItemColor = (selection: MaybeSelection, value: unknown): Color | null => {
    const item = findItem(selection, value);
    if (!item) return null;
    // The named colour goes first. With no name, or one that the theme doesn't know, the place
    // decides: the second item, at index 1, gets the second colour.
    return (
      getNamedColor(themeColors, item.color) ??
      getRandomColor(themeColors, selection!.list!.indexOf(item))
    );
  };

  const getSelectionItems = (
    selection: MaybeSelection,
    selectedItems?: SelectedItem[] | null,
  ): ChipItem[] =>
    (selection?.list ?? []).map(({ value }) => ({
      title: getItemTitle(selection, value),
      color: getItemColor(selection, value),
      value,
      key: value,
      isActive: isSelected(selectedItems, value),
    }));

  const getItemColorFromIndex = (
    list: { id: unknown }[] | null | undefined,
    record: { id: unknown } | null | undefined,
  ): Color | null => {
    // A missing list gives -1 like a record that isn't in it, and both end as null rather than as
    // some colour.
    const index = list?.findIndex(({ id }) => id === record?.id) ?? -1;
    return index < 0 ? null : getRandomColor(themeColors, index);
  };

  // Colours go by place, as in `getItemColorFromIndex`. A record's chip and its badge therefore
  // match only if both are given the list in the same order.
  const getCustomSelectionItems = (
    list: LooseRecord[] | null | undefined,
    titleField: string,
    selectedItems?: SelectedItem[] | null,
  ): ChipItem[] =>
    (list ?? []).map((record, index) => ({
      title: record[titleField],
      color: getRandomColor(themeColors, index),
      value: record.id,
      key: record.id,
      isActive: isSelected(selectedItems, record.id),
    }));

  return {
    getItemTitle,
    getItemColor,
    getSelectionItems,
    getItemColorFromIndex,
    getCustomSelectionItems,
  };
}

/** Turns the values of selections, and the places of records in a list, into titles and colours. */
export function useTypeHelpers() {
  const themeColors = useThemeColor();
  const translator = useTranslator();

  // Without the memo each render would make new functions and undo the memos that depend on them.
  return useMemo(() => createTypeHelpers(themeColors, translator), [themeColors, translator]);
}
