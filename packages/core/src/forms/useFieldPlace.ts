import { useCallback, useContext, useSyncExternalStore } from 'react';
import type { FinishField } from '../store/FieldWork';
import { useTranslator } from '../translations/useTranslator';
import type { FormContentField } from './FormConfig';
import { getErrorText } from './fieldTexts';
import { FormRunContext } from './useFormRun';

/** How a field's widget tells the form of its work, and what it has held the last save back by. */
export function useFieldPlace(field: FormContentField) {
  const { t } = useTranslator();
  const { fieldWork } = useContext(FormRunContext);
  const { key } = field;
  const addWork = useCallback(
    (finish: FinishField) => fieldWork.add(key, finish),
    [fieldWork, key],
  );
  const hindrance = useSyncExternalStore(fieldWork.subscribe, () => fieldWork.getHindrance(key));
  const hindranceText = hindrance && getErrorText({ attr: key, ...hindrance }, field, t);
  return { addWork, hindranceText };
}
