import type { Module } from '../modules/Module';

export const moduleHasMenus = ({ menus }: Module): boolean =>
  menus != null && Object.keys(menus).length > 0;
