/*
 * Holds the registry of selections and tells its subscribers about it. `initSelections` publishes
 * the declared lists, then `registerTypes` asks the server about each declared type and works its
 * answers in; before the first call it has nothing to ask for. Readers compare the entries array
 * by identity, so a change must put a new array in place rather than alter the old one.
 */
import { Subscribers } from '../values/Subscribers';
import { buildSelectionList } from './buildSelectionList';
import { fetchMetaConfig, type MetaField } from './fetchMetaConfig';
import { getTypeKey, type SelectionEntry } from './formatTypes';
import type { TypeObject } from './TypeObject';

type EntriesCallback = (entries: SelectionEntry[]) => void;

class SelectionProvider {
  private declared: readonly TypeObject[] = [];
  private entries: SelectionEntry[] = [];
  private readonly subscribers = new Subscribers<SelectionEntry[]>();

  /**
   * The declared items are published at once: requests read status values from them before the
   * server has told its own lists.
   */
  initSelections(typeObjects: readonly TypeObject[]): void {
    this.declared = typeObjects;
    // Types that already have an entry are skipped, so a repeated call doesn't throw away lists
    // that came from the server.
    const newTypes = typeObjects.filter((typeObject) => !this.findEntry(typeObject));
    if (newTypes.length === 0) return;
    this.entries = [...this.entries, ...newTypes.map((type) => this.buildEntry(type, []))];
    this.updateState();
  }

  registerTypes(): void {
    // The requests run side by side and nobody awaits them. A failed one ends as an empty list in
    // `fetchMetaConfig`, so it doesn't reject here.
    for (const typeObject of this.declared) void this.fetchConfigs(typeObject);
  }

  async fetchConfigs(typeObject: TypeObject): Promise<void> {
    const metaFields = await fetchMetaConfig({ modelName: typeObject.modelName });
    // Built after the wait, from the entries as they are now. No further wait follows until the
    // array is replaced, so answers that arrive close together can't overwrite each other.
    const entry = this.buildEntry(typeObject, metaFields ?? []);
    const known = this.findEntry(typeObject);
    // Most answers bring nothing new. Screens needn't draw again for them.
    if (JSON.stringify(known) !== JSON.stringify(entry)) {
      // The new entry moves to the end. That does no harm, as entries are looked up by type key
      // and not by place.
      this.entries = [...this.entries.filter((other) => other !== known), entry];
    }
    // Subscribers are called even when nothing changed. They can tell from the identity of the
    // array, which then is still the old one.
    this.updateState();
  }

  /**
   * An arrow property, because `useTypes` hands it to React as a bare function and `this` must
   * survive that.
   */
  registerCallback = (callback: EntriesCallback) => this.subscribers.add(callback);

  unregisterCallback(callback: EntriesCallback): void {
    this.subscribers.remove(callback);
  }

  updateState(): void {
    this.subscribers.notify(this.entries);
  }

  getSelectionTypes(): SelectionEntry[] {
    return this.entries;
  }

  private findEntry(typeObject: TypeObject) {
    const typeKey = getTypeKey(typeObject);
    return this.entries.find((entry) => getTypeKey(entry) === typeKey);
  }

  /** A field that the server doesn't describe keeps the list that is known, else the declared one. */
  private buildEntry(typeObject: TypeObject, metaFields: MetaField[]): SelectionEntry {
    const { modelName, specificKey, fields } = typeObject;
    const known = this.findEntry(typeObject)?.selections;

    const selections = Object.entries(fields).map(([name, { content, useWebContent }]) => {
      // Without `useWebContent` the server's answer is ignored, and the declared items serve as
      // both the list and its completion.
      if (!useWebContent) return [name, { list: buildSelectionList(content, content) }];
      const webContent = metaFields.find((field) => field.name === name)?.selectionList;
      // An empty server list also counts as an answer. Only a missing or null one falls through to
      // the known list.
      if (webContent) return [name, { list: buildSelectionList(webContent, content) }];
      return [name, known?.[name] ?? { list: buildSelectionList(content, content) }];
    });
    return { modelName, specificKey, selections: Object.fromEntries(selections) };
  }
}

export const selectionProvider = new SelectionProvider();

export const initSelections = (typeObjects: readonly TypeObject[]) =>
  selectionProvider.initSelections(typeObjects);

export const registerTypes = () => selectionProvider.registerTypes();
