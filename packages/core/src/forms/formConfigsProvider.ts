import { Subscribers } from '../values/Subscribers';
import { checkNullString } from '../values/texts';
import { addModuleForms } from './addModuleForms';
import type { FormConfig, FormsRegister } from './FormConfig';

type FormsCallback = (forms: FormsRegister) => void;

export const fetchOptionsOfFormKey = (
  forms: FormsRegister | null | undefined,
  key?: string | null,
): FormConfig | null => (checkNullString(key) ? null : (forms?.[key!] ?? null));

export class FormConfigsProvider {
  private forms: FormsRegister = {};
  private readonly subscribers = new Subscribers<FormsRegister>();

  register(callback: FormsCallback): void {
    this.subscribers.add(callback);
  }

  unregister(callback: FormsCallback): void {
    this.subscribers.remove(callback);
  }

  init(forms: FormsRegister): void {
    this.forms = forms;
  }

  updateState(): void {
    this.subscribers.notify(this.forms);
  }

  getFormConfig(key?: string | null): FormConfig | null {
    return fetchOptionsOfFormKey(this.forms, key);
  }

  registerForm(key: string, config: FormConfig, options?: { replaceOld?: boolean }): void {
    this.forms = addModuleForms({ ...this.forms }, { [key]: config }, options);
    this.updateState();
  }

  getAllConfigs(): FormsRegister {
    return this.forms;
  }
}

export const formConfigsProvider = new FormConfigsProvider();
