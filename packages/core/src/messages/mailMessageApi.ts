import { httpApiProvider } from '../server/HttpApiProvider';
import type { RecordReference } from '../server/RecordReference';
import type { ServerReply } from '../server/RestResponse';
import { RouterProvider } from '../server/RouterProvider';
import type { Criteria } from '../server/SearchCriterion';
import type { MailFlags } from './MailMessage';

const MESSAGE_MODEL = 'com.zolvec.mail.db.MailMessage';
const FLAGS_MODEL = 'com.zolvec.mail.db.MailFlags';

export type MessagePageRequest = RecordReference & { limit?: number; page?: number };

const getRecordUrl = ({ model, modelId }: RecordReference) => `/ws/rest/${model}/${modelId}`;

const allOf = (criteria: Criteria) => ({ criteria: [{ operator: 'and', criteria }] });

export async function fetchMailMessages({
  model,
  modelId,
  limit = 10,
  page = 0,
}: MessagePageRequest) {
  const path = await RouterProvider.get('MailMessages');
  const offset = limit * page;
  return httpApiProvider.get({
    url: `${path}?relatedId=${modelId}&relatedModel=${model}&limit=${limit}&offset=${offset}`,
  });
}

export const countUnreadMessages = ({ model, modelId }: RecordReference) =>
  httpApiProvider.post({
    url: `/ws/rest/${MESSAGE_MODEL}/search`,
    data: {
      data: allOf([
        { fieldName: 'relatedModel', operator: '=', value: model },
        { fieldName: 'relatedId', operator: '=', value: modelId },
        { fieldName: 'flags.isRead', operator: '=', value: false },
      ]),
      fields: ['id'],
    },
  });

const getAllUnReadFlagsOfMailMessage = ({ model, modelId }: RecordReference) =>
  httpApiProvider.post({
    url: `/ws/rest/${FLAGS_MODEL}/search`,
    data: {
      data: allOf([
        { fieldName: 'message.relatedModel', operator: '=', value: model },
        { fieldName: 'message.relatedId', operator: '=', value: modelId },
        { fieldName: 'isRead', operator: '=', value: false },
      ]),
      limit: null,
      offset: 0,
    },
  });

export async function readMailMessage({
  mailFlagList,
}: {
  mailFlagList?: MailFlags[] | null;
}): Promise<ServerReply> {
  if (!mailFlagList?.length) return { data: { data: [], total: 0 } };
  const records = mailFlagList.map(({ id, version }) => ({ id, isRead: true, version }));
  return httpApiProvider.post({ url: `/ws/rest/${FLAGS_MODEL}/`, data: { records } });
}

export async function realAllMailMessages(record: RecordReference): Promise<ServerReply> {
  const unread = await getAllUnReadFlagsOfMailMessage(record);
  const mailFlagList = unread.data?.data;
  // A search that the server refused must not pass for "nothing unread".
  return Array.isArray(mailFlagList) ? readMailMessage({ mailFlagList }) : unread;
}

export const postMailMessageComment = ({
  comment,
  ...record
}: RecordReference & { comment: string }) =>
  httpApiProvider.post({
    url: `${getRecordUrl(record)}/message`,
    data: { data: { body: comment, type: 'comment', files: [] } },
  });

export const fetchModelSubscribers = (record: RecordReference) =>
  httpApiProvider.get({ url: `${getRecordUrl(record)}/followers` });

export const subscribeRequest = (record: RecordReference) =>
  httpApiProvider.post({ url: `${getRecordUrl(record)}/follow`, data: {} });

export const unsubscribeRequest = (record: RecordReference) =>
  httpApiProvider.post({ url: `${getRecordUrl(record)}/unfollow`, data: {} });
