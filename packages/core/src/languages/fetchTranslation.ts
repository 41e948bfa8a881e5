import { httpApiProvider } from '../server/HttpApiProvider';

export type ServerTranslation = { key: string; value: string | null };

export async function fetchTranslation(code: string): Promise<ServerTranslation[] | undefined> {
  try {
    const reply = await httpApiProvider.get({ url: `/ws/yav/translation/${code}` });
    return (reply.data as { translation?: ServerTranslation[] } | undefined)?.translation;
  } catch (error) {
    console.warn('ERROR : Failed to fetch translations from webapp');
    console.trace(error instanceof Error ? error.message : error);
    return undefined;
  }
}
