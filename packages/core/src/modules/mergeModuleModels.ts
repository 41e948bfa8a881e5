import { addModuleForms } from '../forms/addModuleForms';
import type { FormsRegister } from '../forms/FormConfig';
import { formConfigsProvider } from '../forms/formConfigsProvider';
import { initSelections } from '../selections/selectionProvider';
import { objectFieldsProvider } from '../server/ObjectFieldsProvider';
import { addModuleModels, type MergedModels } from './addModuleModels';
import { core_modelAPI, core_searchFields, core_sortFields } from './coreModels';
import type { Module } from './Module';

const coreModels: MergedModels = {
  objectFields: core_modelAPI,
  sortFields: core_sortFields,
  searchFields: core_searchFields,
  typeObjects: [],
};

let mergedModules: Module[] | undefined;

/**
 * Fills the field, selection and form registries from the models of all modules. Belongs before the
 * first login: the fetch of the user already asks the field registry what to fetch.
 */
export function mergeModuleModels(modules: Module[]): void {
  if (modules === mergedModules) return;
  mergedModules = modules;

  const models = modules.reduce(addModuleModels, coreModels);
  objectFieldsProvider.init(models);
  initSelections(models.typeObjects);
  formConfigsProvider.init(
    modules.reduce<FormsRegister>(
      (forms, module) => addModuleForms(forms, module.models?.formsRegister),
      {},
    ),
  );
}
