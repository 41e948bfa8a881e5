import type { Module } from '../modules/Module';
import { isMenuIncompatible } from './isMenuIncompatible';

/** The menu that opens when the user picks the module; most modules have none. */
export function getDefaultMenuKey({ menus }: Module): string | undefined {
  return Object.entries(menus ?? {}).find(
    ([, menu]) => menu.isDefault === true && !isMenuIncompatible(menu.compatibilityYAV),
  )?.[0];
}
