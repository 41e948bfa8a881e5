import { EditableInput, useStableCallback } from '@yav/ui';
import { type ComponentProps, useContext, useLayoutEffect, useRef, useState } from 'react';
import { isDone } from '../store/createServerAction';
import { ScreenWorkContext } from '../store/SavedFields';
import { type StoreAction, useDispatch } from '../store/useDispatch';
import { useUnsavedEntry } from '../store/useUnsavedEntry';

type SavedInputProps = Pick<
  ComponentProps<typeof EditableInput>,
  'placeholder' | 'multiline' | 'numberOfLines'
> & {
  /** What the record holds. */
  value?: string | null;
  /** Gives the store action that writes the text, and completes when the record is read again. */
  write: (text: string) => StoreAction;
};

/**
 * A text of a record that is written by itself, with the check icon. One that the server refuses
 * stays in the open field. A field for another record needs another `key`.
 */
export function SavedInput({ value, write, ...input }: SavedInputProps) {
  const dispatch = useDispatch();
  const [unsavedText, setUnsavedText] = useState<string | null>(null);
  const isSending = useRef(false);
  const isUnsaved = unsavedText !== null && unsavedText !== (value ?? '');
  useUnsavedEntry(() => !isSending.current && isUnsaved);

  const save = async (text: string) => {
    setUnsavedText(text);
    isSending.current = true;
    const isSaved = isDone(await dispatch(write(text)));
    isSending.current = false;
    // Who goes on typing meanwhile has not saved that yet.
    if (isSaved) setUnsavedText((latest) => (latest === text ? null : latest));
    return isSaved;
  };

  // What ends the record takes the text along.
  const screenWork = useContext(ScreenWorkContext);
  const finish = useStableCallback(async () =>
    (await save(unsavedText ?? '')) ? undefined : ({ message: 'Base_FieldUnfinished' } as const),
  );
  const name = input.placeholder ?? '';
  useLayoutEffect(
    () => (isUnsaved ? screenWork?.add(name, async () => finish()) : undefined),
    [isUnsaved, screenWork, name, finish],
  );

  return (
    <EditableInput
      {...input}
      defaultValue={unsavedText ?? value}
      onChange={setUnsavedText}
      onValidate={save}
    />
  );
}
