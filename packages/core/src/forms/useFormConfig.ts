import { useSyncExternalStore } from 'react';
import type { FormConfig } from './FormConfig';
import { formConfigsProvider } from './formConfigsProvider';

function subscribe(onChange: () => void) {
  formConfigsProvider.register(onChange);
  return () => formConfigsProvider.unregister(onChange);
}

export function useFormConfig(formKey?: string | null): { config: FormConfig | null } {
  const config = useSyncExternalStore(subscribe, () => formConfigsProvider.getFormConfig(formKey));
  return { config };
}
