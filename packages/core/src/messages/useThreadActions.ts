import { useThemeColor } from '@yav/ui';
import { useCallback, useState } from 'react';
import { useHeaderOptions } from '../header/useHeaderOptions';
import { useEffectInFront } from '../screens/useEffectInFront';
import type { RecordReference } from '../server/RecordReference';
import { useDispatch } from '../store/useDispatch';
import { useSaveAside } from '../store/useSaveOnce';
import { useSelector } from '../store/useSelector';
import { useTranslator } from '../translations/useTranslator';
import {
  getModelSubscribers,
  type MailMessagesState,
  modelSubscribeRequest,
  modelUnsubscribeRequest,
} from './mailMessagesSlice';
import { useMarkAllMailMessages } from './useMarkAllMailMessages';

function useFollowing({ model, modelId }: RecordReference) {
  const dispatch = useDispatch();
  const userId = useSelector<number | null>((state) => state.auth.userId);
  const isFollowing = useSelector((state) =>
    (state.mailMessages as MailMessagesState).modelFollowersList.some(
      ({ $author }) => $author != null && $author.id === userId,
    ),
  );

  useEffectInFront(() => {
    dispatch(getModelSubscribers({ model, modelId }));
  }, [dispatch, model, modelId]);

  const { save: follow } = useSaveAside(() => dispatch(modelSubscribeRequest({ model, modelId })));
  const { save: unfollow } = useSaveAside(() =>
    dispatch(modelUnsubscribeRequest({ model, modelId })),
  );
  return { isFollowing, follow, unfollow };
}

/** Puts the tools of a thread into the header; gives the question that unfollowing asks first. */
export function useThreadActions({ model, modelId }: RecordReference) {
  const { primaryColor, secondaryColor, secondaryColor_dark } = useThemeColor();
  const I18n = useTranslator();
  const unreadMessages = useSelector<number | null>((state) => state.mailMessages.unreadMessages);
  const markAllRead = useMarkAllMailMessages({ model, modelId });
  const { isFollowing, follow, unfollow } = useFollowing({ model, modelId });
  const [isAsking, setIsAsking] = useState(false);

  useHeaderOptions(
    'core_mailMessage_details',
    () => ({
      actions: [
        {
          key: 'readMessages',
          order: 10,
          showInHeader: true,
          iconName: 'check-all',
          iconColor: (unreadMessages === 0 ? primaryColor : secondaryColor).background,
          title: I18n.t('Base_MailMessages_MarkAllAsRead'),
          onPress: markAllRead,
        },
        {
          key: 'subscribe',
          order: 20,
          showInHeader: true,
          iconName: isFollowing ? 'star-fill' : 'star',
          iconColor: (isFollowing ? primaryColor : secondaryColor_dark).background,
          title: I18n.t(
            isFollowing ? 'Base_MailMessages_Unsubscribe' : 'Base_MailMessages_Subscribe',
          ),
          onPress: isFollowing ? () => setIsAsking(true) : follow,
        },
      ],
    }),
    [
      unreadMessages,
      isFollowing,
      follow,
      markAllRead,
      primaryColor,
      secondaryColor,
      secondaryColor_dark,
      I18n,
    ],
  );

  const cancel = useCallback(() => setIsAsking(false), []);
  const confirm = useCallback(() => {
    setIsAsking(false);
    void unfollow();
  }, [unfollow]);
  return { isAsking, cancel, confirm };
}
