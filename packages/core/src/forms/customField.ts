import type { FormField } from './FormConfig';

/** What a field of a form that is drawn by a component of its own says beside its title and rules. */
export const customField = (
  customComponent: NonNullable<FormField['customComponent']>,
  type: FormField['type'] = 'object',
) => ({ type, widget: 'custom', customComponent });
