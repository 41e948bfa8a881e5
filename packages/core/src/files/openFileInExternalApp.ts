import { showDeviceToast } from '../device/showDeviceToast';
import { openRemoteFile } from '../platform/openRemoteFile';
import type { TextTranslator } from '../translations/useTranslator';
import { toWellFormedText } from '../values/texts';
import { type FileSession, getSessionCookie } from './FileSession';
import { META_FILE_MODEL } from './MetaFile';

export type ServerFile = {
  fileName?: string | null;
  id?: number | string | null;
  isMetaFile?: boolean;
  /** Where the server keeps the file, when it isn't found by its id. */
  path?: string | null;
};

function getFilePath({ path, id, isMetaFile }: ServerFile): string {
  if (path) return path;
  if (id == null) throw new Error('The file has no id');
  return isMetaFile ? `ws/rest/${META_FILE_MODEL}/${id}/content/download` : `ws/dms/inline/${id}`;
}

/** Phones refuse an address with a blank in it. What the server has encoded stays as it is. */
const encodePath = (path: string) =>
  toWellFormedText(path).replace(/%(?![\da-f]{2})|[^\w%.~!$&'()*+,;=:@/?-]+/gi, encodeURIComponent);

/** A name from outside must not lead out of the documents folder. */
function getLocalName({ fileName, id }: ServerFile): string {
  const name = toWellFormedText(fileName ?? '')
    .split(/[/\\]/)
    .at(-1)
    ?.trim();
  return !name || name === '.' || name === '..' ? `file-${id ?? ''}` : name;
}

async function openFile(file: ServerFile, session: FileSession) {
  await openRemoteFile({
    url: `${session.baseUrl}${encodePath(getFilePath(file))}`,
    headers: { Cookie: getSessionCookie(session) },
    fileName: getLocalName(file),
  });
}

/**
 * Downloads a file of the server and opens it in another app. Returns at once; a failure is told
 * to the user.
 */
export async function openFileInExternalApp(
  file: ServerFile | null | undefined,
  session: FileSession,
  translator: TextTranslator,
): Promise<void> {
  if (!file) return;
  openFile(file, session).catch((failure) => {
    console.error(failure);
    showDeviceToast('error', translator.t('Auth_Error'), translator.t('Auth_CannotOpenFile'));
  });
}
