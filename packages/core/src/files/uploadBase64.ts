import { sendFile } from '../platform/sendFile';
import { apiProviderConfig } from '../server/ApiProviderConfig';
import { withinSession } from '../server/openSession';
import { UNAUTHORIZED } from '../server/RestResponse';
import { i18nProvider } from '../translations/i18nProvider';
import { type FileSession, getSessionCookie } from './FileSession';
import type { FileUpload } from './FileUpload';
import type { MetaFile } from './MetaFile';
import { toHeaderText } from './toHeaderText';

/** Stores a file on the server and gives its record there; rejects when that failed. */
export async function uploadBase64(
  file: FileUpload | null | undefined,
  session: FileSession,
): Promise<MetaFile | undefined> {
  if (!file) return undefined;

  const size = String(file.size);
  const { status, body } = await withinSession(
    sendFile({
      url: `${session.baseUrl}ws/files/upload`,
      headers: {
        'Content-Type': 'application/octet-stream',
        'Content-Length': size,
        'X-File-Name': toHeaderText(file.name),
        'X-File-Type': toHeaderText(file.type),
        'X-File-Size': size,
        'X-File-Offset': '0',
        'x-csrf-token': session.token ?? '',
        Cookie: getSessionCookie(session),
      },
      base64: file.base64,
    }).catch((cause) => {
      // What browsers and phones say of a dead network is for developers.
      throw new Error(i18nProvider.i18n.t('Base_NoAnswer'), { cause });
    }),
  );
  if (status === UNAUTHORIZED) apiProviderConfig.setSessionExpired(true);
  if (status < 200 || status > 299) throw new Error(`The server answered ${status}`);

  const metaFile = JSON.parse(body);
  if (metaFile?.id == null) throw new Error('No metafile created');
  return metaFile;
}
