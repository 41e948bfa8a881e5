import type { HeaderAction } from './HeaderOptions';

const MOST_ICONS = 2;

/**
 * Parts the visible actions, in their order, into icons and entries of the dropdown. An action
 * without an order stands where its own list has it.
 */
export function arrangeActions(...lists: HeaderAction[][]) {
  const sorted = lists
    .flatMap((actions) =>
      actions.map((action, index) => ({ ...action, order: action.order ?? index * 10 })),
    )
    .filter(({ hideIf }) => !hideIf)
    .sort((first, second) => first.order - second.order);
  const icons = sorted.filter(({ showInHeader }) => showInHeader).slice(0, MOST_ICONS);
  const iconKeys = new Set(icons.map(({ key }) => key));
  return { icons, entries: sorted.filter(({ key }) => !iconKeys.has(key)) };
}
