import { applicationName as name } from 'expo-application';

export const applicationName = name ?? 'YavMobile';
