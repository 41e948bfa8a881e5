/*
 * Reads the icon sheet as text from the installed bootstrap-icons package.
 */
import { readFileSync } from 'node:fs';

export const readIconSheet = async () =>
  readFileSync(require.resolve('bootstrap-icons/bootstrap-icons.svg'), 'utf8');
