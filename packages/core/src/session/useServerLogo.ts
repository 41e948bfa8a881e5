import { useEffect, useState } from 'react';
import type { ImageSourcePropType } from 'react-native';
import { httpClient } from '../server/httpClient';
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
  try {
    const { status } = await httpClient.head(source.uri);
    return status === 200 ? source : undefined;
  } catch {
    return null;
  }
}

/** The logo that a server offers, else the given one. */
export function useServerLogo(
  url: string | null | undefined,
  filePath: string,
  fallback: ImageSourcePropType,
): ImageSourcePropType {
  const [source, setSource] = useState<ImageSourcePropType | null>(null);

  useEffect(() => {
    let isCurrent = true;
    findServerLogo(url, filePath).then((found) => {
      // Undefined: the server has answered, but with no word on the picture.
      if (isCurrent && found !== undefined) setSource(found);
    });
    return () => {
      isCurrent = false;
    };
  }, [url, filePath]);

  return source ?? fallback;
}
