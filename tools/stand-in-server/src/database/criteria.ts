/*
 * Tests one record against a tree of conditions and answers true, false or, where a value is
 * missing, null. `meetsCriteria` walks the groups, calling itself for nested ones, and
 * `meetsCriterion` fetches a field's values and compares them. The answers are joined in
 * three-valued logic, so an unknown survives negation and callers have to test for `=== true`. An
 * unknown operator raises a `ServiceFailure` instead of quietly matching nothing.
 */
import { allOf, anyOf, compare, isComparison, isIn, not, type Truth } from './conditions.ts';
import type { Database, Entity } from './Database.ts';
import type { Translations } from './recordReply.ts';
import { ServiceFailure } from './ServiceFailure.ts';

export type Criterion = { fieldName: string; operator: string; value?: unknown; value2?: unknown };
export type CriteriaGroup = { operator?: string; criteria?: Array<Criterion | CriteriaGroup> };

const isGroup = (condition: Criterion | CriteriaGroup): condition is CriteriaGroup =>
  !('fieldName' in condition);

function meetsCriterion(
  database: Database,
  entity: Entity,
  criterion: Criterion,
  texts: Translations,
): Truth {
  const { fieldName, operator, value, value2 } = criterion;
  const values = database.values(entity, fieldName);
  // An empty list means that the field has no value. These two operators answer true or false for
  // it, never null.
  if (operator === 'isNull') return values.length === 0;
  if (operator === 'notNull') return values.length > 0;
  if (operator === 'in') return isIn(values, [value].flat());
  if (operator === 'notIn') return not(isIn(values, [value].flat()));
  if (operator === 'between' || operator === 'notBetween') {
    // A missing bound compares as null, so `between` can't hold then. `notBetween` still can: 1
    // against 2 and no upper bound gives false and null, which join to false and negate to true.
    const isWithin = allOf([compare('>=', values, value), compare('<=', values, value2)]);
    return operator === 'between' ? isWithin : not(isWithin);
  }
  if (operator === 'like' || operator === 'notLike') {
    // The translation joins the original, so `like` finds either and `notLike` needs both to
    // differ.
    const readable = values.flatMap((text: any) => (texts[text] ? [text, texts[text]] : [text]));
    const isLike = compare('like', readable, value);
    return operator === 'like' ? isLike : not(isLike);
  }
  if (isComparison(operator)) {
    // It matches nothing here and everything on another server: nobody means to ask that.
    if (value == null) throw new ServiceFailure('Missing value', `${fieldName} ${operator}`);
    return compare(operator, values, value);
  }
  throw new ServiceFailure('Unknown operator', `${operator} on ${fieldName}`);
}

/** Whether a record meets nested groups of conditions. A group without conditions holds. */
export function meetsCriteria(
  database: Database,
  entity: Entity,
  group: CriteriaGroup,
  texts: Translations = {},
): Truth {
  const conditions = group.criteria ?? [];
  const operator = (group.operator ?? 'and').toLowerCase();
  if (!['and', 'or', 'not'].includes(operator)) {
    throw new ServiceFailure('Unknown operator', `${group.operator} of a group`);
  }
  // Needed before the operator is applied: an empty `or` or `not` would otherwise come out false.
  if (conditions.length === 0) return true;
  const truths = conditions.map((condition) =>
    isGroup(condition)
      ? meetsCriteria(database, entity, condition, texts)
      : meetsCriterion(database, entity, condition, texts),
  );
  if (operator === 'or') return anyOf(truths);
  return operator === 'not' ? not(allOf(truths)) : allOf(truths);
}
