import { useCallback, useRef, useState } from 'react';
import { useTranslator } from '../translations/useTranslator';
import type { FormContentField } from './FormConfig';
import { getErrorText } from './fieldTexts';
import { readValidationMessage, validateFieldSchema } from './formValidation';

type Failure = { value: unknown; message: unknown };

/** What is wrong with the value that the user last gave a field, for as long as it holds it. */
export function useFieldCheck(field: FormContentField, currentValue: unknown) {
  const { t } = useTranslator();
  const [failure, setFailure] = useState<Failure | null>(null);
  const lastCheck = useRef(0);

  const check = useCallback(
    async (value: unknown, storedValue: unknown) => {
      lastCheck.current++;
      const thisCheck = lastCheck.current;
      const found = Object.is(value, storedValue)
        ? null
        : await validateFieldSchema(field, value).then(
            () => null,
            ({ message }) => ({ value, message }),
          );
      if (thisCheck === lastCheck.current) setFailure(found);
    },
    [field],
  );

  // A reset or another field's rule may have replaced the value since.
  if (!failure || !Object.is(failure.value, currentValue)) return { errorText: null, check };
  const error = { attr: field.key, ...readValidationMessage(failure.message) };
  return { errorText: getErrorText(error, field, t), check };
}
