import type { Module, ModuleMenu } from '../modules/Module';
import { formatMenus } from './formatMenus';

/** The menus of all modules by key; a later module's menu takes the place of an earlier one's. */
export const getMenuMap = (modules: Module[]): Record<string, ModuleMenu> =>
  Object.assign({}, ...modules.map(formatMenus));
