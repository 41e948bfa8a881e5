import { MessageBox } from '@yav/ui';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import type { RecordReference } from '../server/RecordReference';
import { useDispatch } from '../store/useDispatch';
import { useSaveOnce } from '../store/useSaveOnce';
import { useTranslator } from '../translations/useTranslator';
import { checkNullString } from '../values/texts';
import { sendMailMessageComment } from './mailMessagesSlice';

export function CommentBox({ model, modelId }: RecordReference) {
  const dispatch = useDispatch();
  const { t } = useTranslator();
  const [comment, setComment] = useState('');

  const { save: send, isSaving } = useSaveOnce(
    async () => {
      Keyboard.dismiss();
      return dispatch(sendMailMessageComment({ model, modelId, comment }));
    },
    ({ meta }) =>
      // What was typed while the comment was on its way is the next one's.
      setComment((typed) => (typed === meta.arg.comment ? '' : typed)),
  );

  return (
    <MessageBox
      value={comment}
      onChange={setComment}
      placeholder={t('Base_MailMessages_CommentInput_Placeholder')}
      disabled={isSaving || checkNullString(comment)}
      onSend={send}
    />
  );
}
