import { NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';

/** Tells the caller's screen from all others, also those of its kind. */
export const useScreenKey = () => useContext(NavigationRouteContext)?.key;
