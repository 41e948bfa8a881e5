import type { RecordReference } from '../server/RecordReference';
import { useDispatch } from '../store/useDispatch';
import { useSaveOnce } from '../store/useSaveOnce';
import { markAllMailMessageAsRead } from './mailMessagesSlice';

export function useMarkAllMailMessages({ model, modelId }: RecordReference) {
  const dispatch = useDispatch();
  const { save } = useSaveOnce(
    () => dispatch(markAllMailMessageAsRead({ modelId, model })),
    undefined,
    { isAside: true },
  );
  return save;
}
