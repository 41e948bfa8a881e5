/*
 * Hands out the suite's mobile settings unchanged, and answers a posted navigation with the counts
 * of its menus and screens, without storing it.
 */
import type { Route } from '../http/routes.ts';

export const mobileSettingsRoutes: Route[] = [
  {
    method: 'GET',
    path: '/ws/yav/mobilesettings',
    handle: ({ suite }) => ({
      codeStatus: 200,
      messageStatus: 'Request successful',
      object: suite.mobileSettings,
    }),
  },
  {
    method: 'POST',
    path: '/ws/yav/mobilesettings/navigation',
    handle: ({ body }) => {
      // A list left out counts as 0.
      const { mobileMenuList = [], mobileScreenList = [] } = body;
      const messageStatus = `${mobileMenuList.length} menus and ${mobileScreenList.length} screens received`;
      return { codeStatus: 200, messageStatus };
    },
  },
];
