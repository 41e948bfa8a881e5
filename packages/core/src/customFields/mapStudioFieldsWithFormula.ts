/*
 * Selects the definitions that apply to a record and writes the record's values into their five
 * formulas. The definitions are copied, so a list shared between records stays unchanged.
 */
import { evaluateFormulaWithObject } from './evaluateFormulaWithObject';
import type { StudioField } from './StudioField';

function isInContext({ contextField, contextFieldValue }: StudioField, record: any): boolean {
  if (!contextField) return true;
  // Without a record or a related id, a field tied to a context is left out.
  const id = record?.[contextField]?.id;
  // '12' and 12 both match id 12; null becomes NaN, which matches nothing.
  return id != null && Number(id) === Number.parseInt(String(contextFieldValue), 10);
}

/** The custom fields that this record has, with their formulas bound to it. */
export function mapStudioFieldsWithFormula(
  definitions: StudioField[] | null | undefined,
  record: object | null | undefined,
): StudioField[] {
  if (!Array.isArray(definitions)) return [];
  const bind = (formula: StudioField['hideIf']) => evaluateFormulaWithObject(formula, record);
  return definitions
    .filter((definition) => isInContext(definition, record))
    .map((definition) => ({
      ...definition,
      requiredIf: bind(definition.requiredIf),
      readonlyIf: bind(definition.readonlyIf),
      showIf: bind(definition.showIf),
      hideIf: bind(definition.hideIf),
      valueExpr: bind(definition.valueExpr),
    }));
}
