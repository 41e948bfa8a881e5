/*
 * Folds what the modules bring into one list of texts and one map of reducers, the later source
 * winning wherever two share a key.
 */
import type { Module } from '../modules/Module';
import type { Reducers } from '../store/StoreState';
import { coreTranslations } from '../translations/coreTranslations';
import type { ResourceList } from '../translations/formatResources';
import { readTexts } from '../translations/TextSource';

/** The core's texts with each module's laid over them, a later module's last. */
export function mergeTranslations(modules: Module[]): ResourceList {
  const tables = [coreTranslations, ...modules.map(({ translations }) => translations)];
  return (['en', 'fr'] as const).map((lng) => ({
    lng,
    // A function, so the tables are read and merged only when the texts are asked for.
    translationsObject: () =>
      Object.assign({}, ...tables.map((languages) => readTexts(languages?.[lng]))),
  }));
}

export function mergeReducers(modules: Module[], additionalsReducers?: Reducers): Reducers {
  // A module's reducer wins over an additional one under the same key; modules without reducers
  // add nothing.
  return Object.assign({}, additionalsReducers, ...modules.map((module) => module.reducers));
}
