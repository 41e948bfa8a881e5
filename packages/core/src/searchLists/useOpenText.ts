import type { FinishText } from '@yav/ui';
import { useCallback, useContext, useEffect, useRef } from 'react';
import type { FinishField } from '../store/FieldWork';
import { ScreenWorkContext } from '../store/SavedFields';
import { FieldWorkContext } from '../store/useFieldWork';
import type { TextKey } from '../translations/TextTable';

/**
 * For a field whose text may be no value yet: a save waits for the search that may choose a record,
 * and doesn't go without a text that stays none; `message` tells why. Nothing for a field that nobody
 * saves. `name` is what the user calls a field outside of forms.
 */
export function useOpenText(message: TextKey, name = '') {
  const addToForm = useContext(FieldWorkContext);
  const screenWork = useContext(ScreenWorkContext);
  const end = useRef<() => void>(undefined);
  useEffect(() => () => end.current?.(), []);

  const takeText = useCallback(
    (finishText: FinishText | null) => {
      end.current?.();
      end.current = undefined;
      if (!finishText) return;
      const finish: FinishField = async () => ((await finishText()) ? undefined : { message });
      end.current = addToForm ? addToForm(finish) : screenWork?.add(name, finish);
    },
    [addToForm, screenWork, message, name],
  );
  return addToForm || screenWork ? takeText : undefined;
}
