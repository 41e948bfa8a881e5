/*
 * Gives the gallery components their English texts from a fixed table.
 */
import type { Translator } from '@yav/ui';

const texts: Record<string, string> = {
  Base_AddedOn: 'Added on',
  Base_Cancel: 'Cancel',
  Base_Content: 'Content',
  Base_Data: 'Data',
  Base_DateFormat: 'MM/DD/YYYY',
  Base_DecimalSpacer: '.',
  Base_Details: 'Details',
  Base_Label: 'Label',
  Base_LastUpdate: 'Last update',
  Base_MoreResults: 'More results...',
  Base_NoData: 'No data.',
  Base_NoDataAvailable: 'No {{title}} available.',
  Base_NoMoreItems: 'No more items.',
  Base_OK: 'OK',
  Base_Remove: 'Remove',
  Base_SeeActions: 'See actions',
  Base_SelectAll: 'Select all',
  Base_ThousandSpacer: ',',
  Base_Value: 'Value',
  Base_ViewAll: 'View all',
};

/**
 * A key without a text is returned as it is. `Base_NoDataAvailable` with `{ title: 'tags' }` gives
 * "No tags available."; each placeholder needs an entry of its name in `values`.
 */
export const translator: Translator = (key, values = {}) =>
  (texts[key] ?? key).replace(/\{\{(\w+)\}\}/g, (_, name) => `${values[name]}`);
