/*
 * Fetches the model rights and the field rules of a user. Both go through fetchRights, which asks
 * a dedicated service first and falls back to a standard search on the server's models. Either way
 * the list is to be found under data.data, so that the slice needn't know which path was taken.
 */
import { httpApiProvider } from '../server/HttpApiProvider';
import { SessionEnded } from '../server/openSession';
import { createStandardSearch } from '../server/RequestBuilder';
import type { ServerReply } from '../server/RestResponse';
import type { Criteria } from '../server/SearchCriterion';

type OfUser = { userId?: number | null };

/**
 * The reply for nobody: an empty list, given without a request.
 */
const NOTHING: ServerReply = { data: { data: [], total: 0 } };

/** What the user has: directly, through the group, through the roles, and the group's roles. */
const ownedBy = (subject: string, set: string) =>
  [
    `join u.${set} p`,
    `join u.group g join g.${set} p`,
    `join u.roles r join r.${set} p`,
    `join u.group g join g.roles r join r.${set} p`,
  ]
    .map((joins) => `${subject} IN (SELECT p FROM User u ${joins} WHERE u.id = :userId)`)
    .join(' OR ');

/**
 * Puts the user's id in the domain context, where the :userId of the ownedBy conditions gets its
 * value, and sets no page size, since a list cut short would lack rights.
 */
const searchAll = (
  userId: number,
  search: { model: string; fieldKey: string; domain: string; criteria?: Criteria },
) =>
  createStandardSearch({
    ...search,
    domainContext: { userId },
    numberElementsByPage: null,
    page: 0,
  });

/**
 * The first condition becomes "self IN (SELECT p FROM User u join u.permissions p WHERE u.id =
 * :userId)"; the other three reach the same set through group and roles.
 */
const getQENUserPerms = (userId: number) =>
  searchAll(userId, {
    model: 'com.zolvec.auth.db.Permission',
    fieldKey: 'core_permissions',
    domain: ownedBy('self', 'permissions'),
  });

/**
 * A user owns meta-permissions, not their rules, so the condition is on the rule's parent, which
 * must also be active.
 */
const getQENUserMetaPerms = (userId: number) =>
  searchAll(userId, {
    model: 'com.zolvec.meta.db.MetaPermissionRule',
    fieldKey: 'core_metaPermissionRule',
    criteria: [{ fieldName: 'metaPermission.active', operator: '=', value: true }],
    domain: ownedBy('self.metaPermission', 'metaPermissions'),
  });

/** Servers without the suite's mobile service are searched instead. */
async function fetchRights(
  { userId }: OfUser,
  url: string,
  listKey: string,
  searchInstead: (userId: number) => Promise<ServerReply> | null,
): Promise<ServerReply | null> {
  if (userId == null) return NOTHING;
  try {
    const reply = await httpApiProvider.get({ url });
    // Lifts the list out of its named property into the place where a search reply has it.
    return { ...reply, data: { data: (reply.data as Record<string, unknown>)?.[listKey] } };
  } catch (failure) {
    // An ended session is passed on to the caller; any other failure of the service leads to the
    // search.
    if (failure instanceof SessionEnded) throw failure;
    return searchInstead(userId);
  }
}

export const getAllPerms = (user: OfUser) =>
  fetchRights(user, 'ws/yav/user/permissions', 'permissionResponseList', getQENUserPerms);

export const getAllFieldsPerms = (user: OfUser) =>
  fetchRights(
    user,
    'ws/yav/user/meta-permission-rules',
    'metaPermissionRuleResponses',
    getQENUserMetaPerms,
  );
