import type { RecordReference } from '../server/RecordReference';
import { createServerAction, type FollowUpContext } from '../store/createServerAction';
import { createServerSlice } from '../store/createServerSlice';
import type { MailFlags, MailMessage } from './MailMessage';
import {
  countUnreadMessages,
  fetchMailMessages,
  fetchModelSubscribers,
  type MessagePageRequest,
  postMailMessageComment,
  readMailMessage,
  realAllMailMessages,
  subscribeRequest,
  unsubscribeRequest,
} from './mailMessageApi';

const MESSAGES_PER_PAGE = 10;

export type MailMessagesState = {
  loading: boolean;
  moreLoading: boolean;
  isListEnd: boolean;
  mailMessagesList: MailMessage[];
  loadingFollowers: boolean;
  modelFollowersList: { $author?: { id: number } }[];
  /** null: the server couldn't tell. */
  unreadMessages: number | null;
};

export const getMailMessages = createServerAction<MessagePageRequest>(
  'mailMessages/getMailMessages',
  {
    fetchFunction: fetchMailMessages,
    action: 'Base_SliceAction_FetchMailMessages',
    responseOptions: { isArrayResponse: true },
  },
);

export const getModelSubscribers = createServerAction<RecordReference>(
  'mailMessages/getModelSubscribers',
  {
    fetchFunction: fetchModelSubscribers,
    action: 'Base_SliceAction_FetchModelSubscribers',
    responseOptions: { isArrayResponse: true },
  },
);

export const countUnreadMailMessages = createServerAction<RecordReference>(
  'mailMessages/countUnreadMailMessages',
  {
    fetchFunction: countUnreadMessages,
    action: 'Base_SliceAction_CountUnreadMailMessages',
    responseOptions: { returnTotal: true },
  },
);

export const getMessagePage = ({ model, modelId }: RecordReference, page = 0) =>
  mailMessagesReducer.places.mailMessagesList.search({
    model,
    modelId,
    limit: MESSAGES_PER_PAGE,
    page,
  });

type ReadAgain = Pick<FollowUpContext, 'dispatch'>;

const readThread = (record: RecordReference, { dispatch }: ReadAgain) =>
  dispatch(getMessagePage(record));

const readThreadAndCount = ({ model, modelId }: RecordReference, { dispatch }: ReadAgain) =>
  Promise.all([
    dispatch(countUnreadMailMessages({ model, modelId })),
    dispatch(getMessagePage({ model, modelId })),
  ]);

const readFollowers = ({ model, modelId }: RecordReference, { dispatch }: ReadAgain) =>
  dispatch(getModelSubscribers({ model, modelId }));

export const sendMailMessageComment = createServerAction<RecordReference & { comment: string }>(
  'mailMessages/sendMailMessageComment',
  {
    fetchFunction: postMailMessageComment,
    action: 'Base_SliceAction_PostMailMessageComment',
    isWrite: true,
    afterCall: readThread,
  },
);

export const modelSubscribeRequest = createServerAction<RecordReference>(
  'mailMessages/modelSubscribeRequest',
  {
    fetchFunction: subscribeRequest,
    action: 'Base_SliceAction_SubscribeToModel',
    isWrite: true,
    afterCall: readFollowers,
  },
);

export const modelUnsubscribeRequest = createServerAction<RecordReference>(
  'mailMessages/modelUnsubscribeRequest',
  {
    fetchFunction: unsubscribeRequest,
    action: 'Base_SliceAction_UnsubscribeFromModel',
    isWrite: true,
    afterCall: readFollowers,
  },
);

export const markMailMessageAsRead = createServerAction<
  RecordReference & { mailFlagList: MailFlags[] }
>('mailMessages/markMailMessageAsRead', {
  fetchFunction: readMailMessage,
  action: 'Base_SliceAction_MarkMailMessageAsRead',
  isWrite: true,
  afterCall: readThreadAndCount,
});

export const markAllMailMessageAsRead = createServerAction<RecordReference>(
  'mailMessages/markAllMailMessageAsRead',
  {
    fetchFunction: realAllMailMessages,
    action: 'Base_SliceAction_MarkAllMailMessageAsRead',
    isWrite: true,
    afterCall: readThreadAndCount,
  },
);

const OF_RECORD = { owner: ['model', 'modelId'] };

export const mailMessagesReducer = createServerSlice('mailMessages', {
  lists: { mailMessagesList: { action: getMailMessages, ...OF_RECORD } },
  records: {
    modelFollowersList: {
      action: getModelSubscribers,
      loading: 'loadingFollowers',
      empty: [],
      ...OF_RECORD,
    },
    unreadMessages: {
      action: countUnreadMailMessages,
      empty: 0,
      failed: null,
      ...OF_RECORD,
    },
  },
});
