import type { FindRecord } from '@yav/ui';
import { useCallback, useContext, useRef } from 'react';
import type { FinishField } from '../store/FieldWork';
import { ScreenWorkContext } from '../store/SavedFields';
import { FieldWorkContext } from '../store/useFieldWork';

/**
 * For a field that picks a record by its text: a save waits for the search that may choose one, and
 * doesn't drop a text that names none. Nothing for a field that is saved by nobody. `name` is what the user calls a field outside of forms.
 */
export function useOpenText(name = '') {
  const addToForm = useContext(FieldWorkContext);
  const screenWork = useContext(ScreenWorkContext);
  const end = useRef<() => void>(undefined);

  const takeText = useCallback(
    (findRecord: FindRecord | null) => {
      end.current?.();
      end.current = undefined;
      if (!findRecord) return;
      const finish: FinishField = async () =>
        (await findRecord()) ? undefined : { message: 'Base_TextIsNoRecord' };
      end.current = addToForm ? addToForm(finish) : screenWork?.add(name, finish);
    },
    [addToForm, screenWork, name],
  );
  return addToForm || screenWork ? takeText : undefined;
}
