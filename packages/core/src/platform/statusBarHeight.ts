import Constants from 'expo-constants';

export const statusBarHeight: number = Constants.statusBarHeight ?? 0;
