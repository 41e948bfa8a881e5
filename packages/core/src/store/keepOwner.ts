import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { getOwnerId, type ListOwners } from './getOwnedList';
import type { LatestReads } from './latestReads';
import type { FillingAction, Owned } from './SliceTable';

export type SliceState = LatestReads & ListOwners & Record<string, any>;

export type SliceBuilder = ActionReducerMapBuilder<SliceState>;

export const asList = <Item>(items: Item | readonly Item[] | undefined): readonly Item[] =>
  items === undefined ? [] : Array.isArray(items) ? items : [items as Item];

export const getOwner = ({ action, owner }: { action: unknown } & Owned): Owned['owner'] =>
  owner ?? (asList(action)[0] as { ownerName?: string }).ownerName;

/**
 * Notes whose content a field holds, as soon as it is asked for, and empties it of another one's.
 * `emptyFields`: the owned field first, then what goes with it.
 */
export function keepOwner(
  builder: SliceBuilder,
  { pending }: FillingAction,
  owner: Owned['owner'],
  emptyFields: Record<string, unknown>,
) {
  if (!owner) return;
  const [field] = Object.keys(emptyFields);
  builder.addMatcher(pending.match, (state, { meta }: any) => {
    const ownerId = getOwnerId(meta.arg, owner);
    state.listOwners ??= {};
    if (state.listOwners[field] === ownerId) return;
    state.listOwners[field] = ownerId;
    Object.assign(state, emptyFields);
  });
}
