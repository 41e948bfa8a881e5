import type { DrawerContentComponentProps } from '@react-navigation/drawer';

/** What the drawer's content gets to know the drawer's routes and to move between them. */
export type DrawerProps = Pick<DrawerContentComponentProps, 'state' | 'navigation'>;
