/*
 * Keeps a shared registry of header options by screen and of generic actions by key, outside
 * React. A registration replaces the map concerned and then notifies its own set of subscribers,
 * so a generic action doesn't wake those of the screens. Hooks subscribe and read the current
 * state through the getters.
 */
import { Subscribers } from '../values/Subscribers';
import { checkNullString } from '../values/texts';
import type { GenericHeaderAction, HeaderOptions } from './HeaderOptions';
import { mergeActions } from './mergeActions';

type HeaderOptionsByKey = Record<string, HeaderOptions>;
export type GenericActionsByKey = Record<string, GenericHeaderAction>;

export function fetchOptionsOfHeaderKey(
  options: HeaderOptionsByKey = {},
  key?: string | null,
): HeaderOptions | null {
  if (checkNullString(key)) return null;
  // Looks at own keys alone, so `toString` gives null and not the method that every object
  // inherits.
  return Object.hasOwn(options, key!) ? options[key!] : null;
}

/** Holds what each screen has registered for its header, under the screen's `actionID`. */
class HeaderActionsProvider {
  /**
   * Replaced and never changed in place: `useSyncExternalStore` compares snapshots by identity and
   * would miss a change within the same object.
   */
  private headerActions: HeaderOptionsByKey = {};
  private headerGenericActions: GenericActionsByKey = {};
  private readonly refreshCallBack = new Subscribers<HeaderOptionsByKey>();
  private readonly refreshGenericCallBack = new Subscribers<GenericActionsByKey>();

  register = (callback: (options: HeaderOptionsByKey) => void) =>
    this.refreshCallBack.add(callback);

  unregister = (callback: (options: HeaderOptionsByKey) => void) =>
    this.refreshCallBack.remove(callback);

  updateState = () => this.refreshCallBack.notify(this.headerActions);

  registerGeneric = (callback: (actions: GenericActionsByKey) => void) =>
    this.refreshGenericCallBack.add(callback);

  unregisterGeneric = (callback: (actions: GenericActionsByKey) => void) =>
    this.refreshGenericCallBack.remove(callback);

  updateGenericState = () => this.refreshGenericCallBack.notify(this.headerGenericActions);

  /** Each call keeps what earlier ones gave, but for the fields and action keys that it names. */
  registerModel = (actionID: string, options: HeaderOptions) => {
    const known = this.headerActions[actionID];
    // A field given as undefined still overwrites the known one, which is how a `modelId` is
    // cleared. Actions are the exception: if missing or empty, the known ones stay.
    const merged = known
      ? { ...known, ...options, actions: mergeActions(known.actions, options.actions) }
      : options;
    this.headerActions = { ...this.headerActions, [actionID]: merged };
    // Must follow the assignment, since subscribers are handed the current map.
    this.updateState();
  };

  registerGenericAction = (key: string, action: GenericHeaderAction) => {
    this.headerGenericActions = { ...this.headerGenericActions, [key]: action };
    this.updateGenericState();
  };

  getHeaderOptions = (actionID?: string | null) =>
    fetchOptionsOfHeaderKey(this.headerActions, actionID);

  getAllHeaderActions = () => this.headerActions;

  getAllGenericHeaderActions = () => this.headerGenericActions;
}

export const headerActionsProvider = new HeaderActionsProvider();
