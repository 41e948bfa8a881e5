import { checkNullString } from '../values/texts';
import type { Formula } from './createFormulaFunction';

export const combinedFormula = (operator: string, ...formulas: Formula[]): string =>
  formulas.filter((formula) => !checkNullString(formula)).join(` ${operator} `);

export const reverseFormula = (formula: Formula): string | undefined =>
  checkNullString(formula) ? undefined : `!(${formula})`;
