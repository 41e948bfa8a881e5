import { Subscribers } from '../values/Subscribers';
import { checkNullString } from '../values/texts';
import { addModuleForms, makeForm } from './addModuleForms';
import type { FormConfig, FormsRegister } from './FormConfig';

type FormsCallback = (forms: FormsRegister) => void;

export function fetchOptionsOfFormKey(
  forms: FormsRegister | null | undefined,
  key?: string | null,
): FormConfig | null {
  const source = checkNullString(key) ? null : forms?.[key!];
  return source ? makeForm(source) : null;
}

type AddedForm = { key: string; config: FormConfig; options?: { replaceOld?: boolean } };

const addForm = (forms: FormsRegister, { key, config, options }: AddedForm) =>
  addModuleForms({ ...forms }, { [key]: config }, options);

export class FormConfigsProvider {
  private forms: FormsRegister = {};
  /** What came while the app runs: modules that are put together anew don't know of it. */
  private addedForms: AddedForm[] = [];
  private readonly subscribers = new Subscribers<FormsRegister>();

  register = (callback: FormsCallback) => this.subscribers.add(callback);

  unregister(callback: FormsCallback): void {
    this.subscribers.remove(callback);
  }

  /** Replaces the modules' forms. */
  init(forms: FormsRegister): void {
    this.forms = this.addedForms.reduce(addForm, forms);
  }

  updateState(): void {
    this.subscribers.notify(this.forms);
  }

  getFormConfig(key?: string | null): FormConfig | null {
    return fetchOptionsOfFormKey(this.forms, key);
  }

  registerForm(key: string, config: FormConfig, options?: { replaceOld?: boolean }): void {
    const added = { key, config, options };
    this.addedForms = [
      ...this.addedForms.filter((other) => other.key !== key || !options?.replaceOld),
      added,
    ];
    this.forms = addForm(this.forms, added);
    this.updateState();
  }

  getAllConfigs(): FormsRegister {
    return this.forms;
  }
}

export const formConfigsProvider = new FormConfigsProvider();
