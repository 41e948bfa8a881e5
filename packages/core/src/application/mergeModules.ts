import type { Module } from '../modules/Module';
import type { Reducers } from '../store/StoreState';
import { coreTranslations } from '../translations/coreTranslations';
import type { ResourceList } from '../translations/formatResources';

/** The core's texts with each module's laid over them, a later module's last. */
export function mergeTranslations(modules: Module[]): ResourceList {
  const tablesOf = (language: 'en' | 'fr') =>
    modules.map((module) => module.translations?.[language]);
  return (['en', 'fr'] as const).map((lng) => ({
    lng,
    translationsObject: Object.assign({}, coreTranslations[lng], ...tablesOf(lng)),
  }));
}

export function mergeReducers(modules: Module[], additionalsReducers?: Reducers): Reducers {
  return Object.assign({}, additionalsReducers, ...modules.map((module) => module.reducers));
}
