import type { ModuleMenu } from '../modules/Module';

export const hasSubMenus = (menu: ModuleMenu): boolean => 'subMenus' in menu;
