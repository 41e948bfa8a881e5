/*
 * Reads one form's config from the shared provider and redraws the caller when the result for
 * `formKey` changes.
 */
import { useSyncExternalStore } from 'react';
import type { FormConfig } from './FormConfig';
import { formConfigsProvider } from './formConfigsProvider';

export function useFormConfig(formKey?: string | null): { config: FormConfig | null } {
  const config = useSyncExternalStore(formConfigsProvider.register, () =>
    formConfigsProvider.getFormConfig(formKey),
  );
  return { config };
}
