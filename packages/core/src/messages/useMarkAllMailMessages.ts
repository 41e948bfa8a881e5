import type { RecordReference } from '../server/RecordReference';
import { useDispatch } from '../store/useDispatch';
import { useSaveAside } from '../store/useSaveOnce';
import { markAllMailMessageAsRead } from './mailMessagesSlice';

export function useMarkAllMailMessages({ model, modelId }: RecordReference) {
  const dispatch = useDispatch();
  const { save } = useSaveAside(() => dispatch(markAllMailMessageAsRead({ modelId, model })));
  return save;
}
