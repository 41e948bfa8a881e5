/*
 * Answers for the messages on a record, their read flags and the record's followers. Messages and
 * followers point to their record by model name and numeric id, so ids from a path or query are
 * made numbers before they are compared. A new comment gets one flag for each user, and replies
 * and flag searches then show callers only their own. Follow and unfollow both answer with the
 * follower list as it stands afterwards.
 */
import type { CriteriaGroup } from '../database/criteria.ts';
import type { Database, StoredRecord } from '../database/Database.ts';
import { recordReply } from '../database/recordReply.ts';
import { search } from '../database/search.ts';
import type { Route, ServiceCall } from '../http/routes.ts';
import { models } from '../modules/base/models.ts';

const person = (database: Database, id: number) => {
  const { version, fullName } = database.get(models.User, id);
  return { id, $version: version, fullName };
};

/**
 * The reply depends on who asks: $flags holds the caller's own flag, or null if there is none for
 * this message.
 */
function messageReply({ database, user }: ServiceCall, message: StoredRecord) {
  const flags = database
    .related({ model: models.MailMessage, record: message }, 'flags')
    .find(({ record }) => record.user === user.id)?.record;
  const files = database.related({ model: models.MailMessage, record: message }, 'files');
  // The stored fields come first so that the later ones can override them. An undefined author is
  // left out of JSON, and $author takes its place.
  return {
    ...message,
    author: undefined,
    $author: person(database, message.author),
    $avatar: `ws/rest/${models.User}/${message.author}/image/download?image=true`,
    $eventText: message.type === 'comment' ? 'added a comment' : 'updated the record',
    $eventTime: message.createdOn,
    $files: files.map(({ record }) => ({ id: record.id, fileName: record.fileName })),
    $flags: flags ? { id: flags.id, version: flags.version, isRead: flags.isRead } : null,
  };
}

function list(call: ServiceCall) {
  const { database, query } = call;
  // Newest first. The filter makes a new array, so sorting in place doesn't reorder what the
  // database holds.
  const found = database
    .all(models.MailMessage)
    .filter(
      (message) =>
        message.relatedModel === query.get('relatedModel') &&
        message.relatedId === Number(query.get('relatedId')),
    )
    .sort((left, right) => right.createdOn.localeCompare(left.createdOn));
  const offset = Number(query.get('offset') ?? 0);
  // With 25 messages, offset 20 and limit 10, the slice gives the last five, while total still
  // says 25.
  const page = found.slice(offset, offset + Number(query.get('limit') ?? 10));
  const data = page.map((message) => messageReply(call, message));
  return { status: 0, offset, total: found.length, data };
}

function comment(call: ServiceCall) {
  const { database, params, body, user } = call;
  const { model, id } = params;
  // The result isn't used: the call stands here so that a comment on an unknown record fails
  // before anything is inserted.
  database.get(model, id);
  const message = database.insert(models.MailMessage, {
    relatedModel: model,
    relatedId: Number(id),
    type: 'comment',
    body: body.data?.body ?? '',
    files: body.data?.files ?? [],
    author: user.id,
  });
  // Each user gets a flag, follower or not. The author's own starts as read, so a comment is
  // unread only for the others.
  for (const { id: reader } of database.all(models.User)) {
    const isRead = reader === user.id;
    database.insert(models.MailFlags, { message: message.id, user: reader, isRead });
  }
  return { status: 0, data: [messageReply(call, message)] };
}

function followers({ database, params }: ServiceCall): StoredRecord[] {
  return database
    .all(models.MailFollower)
    .filter(
      ({ relatedModel, relatedId }) =>
        relatedModel === params.model && relatedId === Number(params.id),
    );
}

function followerReply(call: ServiceCall) {
  const data = followers(call).map(({ id, user }) => ({
    id,
    $author: person(call.database, user),
  }));
  return { status: 0, data };
}

function unfollow(call: ServiceCall) {
  // The loop runs over a filtered copy, so removing entries meanwhile doesn't disturb it.
  // Unfollowing without having followed is no error.
  for (const follower of followers(call)) {
    if (follower.user === call.user.id) call.database.remove(models.MailFollower, follower.id);
  }
  return followerReply(call);
}

function follow(call: ServiceCall) {
  const { database, params, user } = call;
  // Following twice adds no second entry.
  if (!followers(call).some((follower) => follower.user === user.id)) {
    const relatedId = Number(params.id);
    database.insert(models.MailFollower, { relatedModel: params.model, relatedId, user: user.id });
  }
  return followerReply(call);
}

/** Read flags belong to one user each: everybody finds and counts only the own ones. */
function ownFlags(group: CriteriaGroup, call: ServiceCall): CriteriaGroup {
  // Ids of the messages whose flag for the caller has the wanted state. A message without such a
  // flag is in neither the read nor the unread list.
  const withFlag = (isRead: unknown) =>
    call.database
      .all(models.MailFlags)
      .filter((flag) => flag.user === call.user.id && flag.isRead === isRead)
      .map((flag) => flag.message);
  const criteria = group.criteria?.map((condition) => {
    // What has no field name is a nested group, rewritten in the same way at whatever depth.
    if (!('fieldName' in condition)) return ownFlags(condition, call);
    // If the caller's unread flags belong to messages 3 and 8, a condition for isRead false
    // becomes "id in [3, 8]".
    return condition.fieldName === 'flags.isRead'
      ? { fieldName: 'id', operator: 'in', value: withFlag(condition.value) }
      : condition;
  });
  return { ...group, criteria };
}

function found({ database, body }: ServiceCall, model: string, data: CriteriaGroup) {
  // The given criteria replace those in the body, while its other search options stay as the
  // client sent them.
  const { entities, total } = search(database, model, { ...body, data });
  const replies = entities.map((entity) => recordReply(database, entity, body.fields));
  return { status: 0, total, data: replies };
}

const searchMessages = (call: ServiceCall) =>
  found(call, models.MailMessage, ownFlags(call.body.data ?? {}, call));

function searchFlags(call: ServiceCall) {
  // The client's group is nested whole beside the user condition, so its own operator works only
  // inside it.
  const own = { fieldName: 'user.id', operator: '=', value: call.user.id };
  return found(call, models.MailFlags, { criteria: [own, call.body.data ?? {}] });
}

export const messageRoutes: Route[] = [
  { method: 'POST', path: `/ws/rest/${models.MailMessage}/search`, handle: searchMessages },
  { method: 'POST', path: `/ws/rest/${models.MailFlags}/search`, handle: searchFlags },
  { method: 'GET', path: '/ws/messages', handle: list },
  { method: 'POST', path: '/ws/rest/:model/:id/message', handle: comment },
  { method: 'GET', path: '/ws/rest/:model/:id/followers', handle: followerReply },
  { method: 'POST', path: '/ws/rest/:model/:id/follow', handle: follow },
  { method: 'POST', path: '/ws/rest/:model/:id/unfollow', handle: unfollow },
];
