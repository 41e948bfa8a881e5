import { createStackNavigator } from '@react-navigation/stack';

/** Used in every menu's route: a screen registered with it serves all of them. */
export const Stack = createStackNavigator();
