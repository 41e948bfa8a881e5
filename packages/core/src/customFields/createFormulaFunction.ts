import { checkNullString } from '../values/texts';
import { compileFormula } from './compileFormula';
import type { Evaluate } from './formulaOperators';

export type Formula = string | null | undefined;
export type FormulaFunction = (context: { objectState?: object | null }) => any;

function compileIfValid(formula: Formula): Evaluate | null {
  if (checkNullString(formula)) return null;
  try {
    return compileFormula(formula!);
  } catch {
    return null;
  }
}

/**
 * A formula as a function of the form's values. What can't be read or worked out gives
 * `errorValue`: a condition that fails doesn't hold.
 */
export function createFormulaFunction(
  formula: Formula,
  errorValue: unknown = false,
): FormulaFunction {
  const evaluate = compileIfValid(formula);
  if (!evaluate) return () => errorValue;
  return ({ objectState }) => {
    try {
      return evaluate(objectState ?? {});
    } catch {
      return errorValue;
    }
  };
}
