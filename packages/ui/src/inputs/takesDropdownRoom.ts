import { Platform } from 'react-native';

/**
 * Android scrolls no list that reaches out of the view around it. There an open dropdown takes room
 * of its own below its field; elsewhere it lies over what follows.
 */
export const takesDropdownRoom = Platform.OS === 'android';
