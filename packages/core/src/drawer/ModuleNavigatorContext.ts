import { createContext } from 'react';
import type { Module } from '../modules/Module';

/** The module whose menus the drawer shows. */
export const ModuleNavigatorContext = createContext<{ activeModule: Module | null }>({
  activeModule: null,
});
