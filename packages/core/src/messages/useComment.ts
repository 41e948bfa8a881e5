import { closeKeyboard } from '@yav/ui';
import { useState } from 'react';
import type { RecordReference } from '../server/RecordReference';
import { useDispatch } from '../store/useDispatch';
import { useSaveAside } from '../store/useSaveOnce';
import { useUnsavedEntry } from '../store/useUnsavedEntry';
import { checkNullString } from '../values/texts';
import { sendMailMessageComment } from './mailMessagesSlice';

/** The comment being written on a record. It is emptied only once the server has it. */
export function useComment({ model, modelId }: RecordReference) {
  const dispatch = useDispatch();
  const [text, setText] = useState('');
  useUnsavedEntry(() => !checkNullString(text));
  const { save: send, isSaving: isSending } = useSaveAside(
    async () => {
      closeKeyboard();
      return dispatch(sendMailMessageComment({ model, modelId, comment: text }));
    },
    () => setText(''),
  );
  return { text, setText, send, isSending };
}
