import { httpApiProvider } from '../server/HttpApiProvider';
import type { TranslationTable } from '../translations/formatResources';

export async function postTranslations(
  languageCode: string,
  translations: TranslationTable,
): Promise<string | undefined> {
  const url = `/ws/yav/translation/${languageCode}`;
  const reply = await httpApiProvider.post({ url, data: translations });
  return reply.data?.messageStatus;
}
