import type { IconTable } from './IconTable';

// Replaced by the table itself when the code is built (packages/ui/scripts/iconPathsPlugin.cjs).
declare function readIconPaths(): IconTable;

export const allIcons: IconTable = readIconPaths();
