import { useCallback } from 'react';
import type { ImageSourcePropType } from 'react-native';
import { httpClient } from '../server/httpClient';
import { useAnswer } from '../server/useAnswer';
import { checkNullString } from '../values/texts';
import { testUrl } from './testUrl';

export async function generateImageSourceWithUrl(
  url: string | null | undefined,
  filePath: string,
): Promise<{ uri: string } | null> {
  if (checkNullString(url)) return null;
  try {
    return { uri: `${await testUrl(url)}img/${filePath}` };
  } catch {
    return null;
  }
}

async function findServerLogo(url: string | null | undefined, filePath: string) {
  const source = await generateImageSourceWithUrl(url, filePath);
  if (!source) return null;
  const { status } = await httpClient.head(source.uri).catch(() => ({ status: null }));
  if (status === 200) return source;
  if (status === null) return null;
  throw new Error('The server has answered, but with no word on the picture');
}

/** The logo that a server offers, else the given one. */
export function useServerLogo(
  url: string | null | undefined,
  filePath: string,
  fallback: ImageSourcePropType,
): ImageSourcePropType {
  const ask = useCallback(() => findServerLogo(url, filePath), [url, filePath]);
  return useAnswer(ask, { keepsEarlier: true }).answer ?? fallback;
}
