import { MessageBox } from '@yav/ui';
import { useTranslator } from '../translations/useTranslator';
import { checkNullString } from '../values/texts';
import type { useComment } from './useComment';

export function CommentBox({
  comment: { text, setText, send, isSending },
}: {
  comment: ReturnType<typeof useComment>;
}) {
  const { t } = useTranslator();
  return (
    <MessageBox
      value={text}
      onChange={setText}
      placeholder={t('Base_MailMessages_CommentInput_Placeholder')}
      disabled={checkNullString(text)}
      isSending={isSending}
      onSend={send}
    />
  );
}
