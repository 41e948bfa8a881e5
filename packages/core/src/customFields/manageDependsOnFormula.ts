import { checkNullString } from '../values/texts';
import { createFormulaFunction, type Formula, type FormulaFunction } from './createFormulaFunction';
import type { StudioField } from './StudioField';

/**
 * From each field that a value expression mentions to the function that works the value out anew.
 * Nothing comes of an expression whose fields aren't all filled in yet, or of a division by zero:
 * the result goes into a field and is saved with it.
 */
export function manageDependsOnFormula(
  valueExpr: Formula,
  definitions: Pick<StudioField, 'name'>[] | null | undefined,
): Record<string, FormulaFunction> | undefined {
  if (checkNullString(valueExpr) || !definitions?.length) return undefined;

  const evaluate = createFormulaFunction(valueExpr, null);
  const getValue: FormulaFunction = (context) => {
    const value = evaluate(context);
    return typeof value === 'number' && !Number.isFinite(value) ? null : value;
  };
  const names = definitions
    .map(({ name }) => name)
    .filter((name) => !checkNullString(name) && valueExpr!.includes(name))
    .sort((first, second) => second.length - first.length);
  return Object.fromEntries(names.map((name) => [name, getValue]));
}
