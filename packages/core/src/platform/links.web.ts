import { Linking } from 'react-native';

// Such a link wouldn't open a page but run its text as a part of the app.
const isScript = (url: string) =>
  URL.canParse(url) && ['javascript:', 'data:'].includes(new URL(url).protocol);

export const canOpenLink = async (url: string): Promise<boolean> => !isScript(url);

export async function openLink(url: string): Promise<unknown> {
  if (isScript(url)) throw new Error('The link is not an address');
  return Linking.openURL(url);
}
