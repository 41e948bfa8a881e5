import { countAttachmentFiles } from '../attachments/attachedFilesSlice';
import { countUnreadMailMessages } from '../messages/mailMessagesSlice';
import { useEffectInFront } from '../screens/useEffectInFront';
import type { RecordReference } from '../server/RecordReference';
import { useDispatch } from '../store/useDispatch';
import { useSelector } from '../store/useSelector';

/**
 * Counts a record's files and unread messages. The store holds the counts of one record: the screen
 * in front asks for its own again whenever the user comes back to it.
 */
export function useRecordCounts(record: RecordReference | null) {
  const dispatch = useDispatch();
  const attachments = useSelector<number | null>((state) => state.attachedFiles.attachments);
  const unreadMessages = useSelector<number | null>((state) => state.mailMessages.unreadMessages);

  useEffectInFront(() => {
    if (!record) return;
    dispatch(countUnreadMailMessages(record));
    dispatch(countAttachmentFiles(record));
  }, [dispatch, record]);

  return { attachments, unreadMessages };
}
