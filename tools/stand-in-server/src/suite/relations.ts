/**
 * Where a field leads. Records hold the ids only; `inverse` names the field of the other model
 * that points back, and nothing is held for it.
 */
export type Relation = { model: string; many?: boolean; inverse?: string };

export const one = (model: string): Relation => ({ model });

export const many = (model: string): Relation => ({ model, many: true });

export const inverse = (model: string, field: string): Relation => ({
  model,
  many: true,
  inverse: field,
});
