import { Linking } from 'react-native';

/** Tells whether some application of the device can open the link. */
export const canOpenLink = (url: string): Promise<boolean> => Linking.canOpenURL(url);

export const openLink = (url: string): Promise<unknown> => Linking.openURL(url);
