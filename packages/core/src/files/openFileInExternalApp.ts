import { showDeviceToast } from '../device/showDeviceToast';
import { showToastMessage } from '../device/showToastMessage';
import { openRemoteFile } from '../platform/openRemoteFile';
import { perSession, watchSession } from '../server/openSession';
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
    isWanted: watchSession(),
  });
}

/** What is quicker needs no word. */
const PATIENCE_MS = 300;

/** The files that are on their way: how to tell the user of each. */
const getOpenings = perSession(() => new Map<string, () => void>());

/**
 * Downloads a file of the server and opens it in another app. Returns at once; the user is told of a
 * failure, and of a file that takes its time: another press doesn't bring it twice.
 */
export async function openFileInExternalApp(
  file: ServerFile | null | undefined,
  session: FileSession,
  translator: TextTranslator,
): Promise<void> {
  if (!file) return;
  const openings = getOpenings();
  const key = JSON.stringify(file);
  const tellAgain = openings.get(key);
  if (tellAgain) return tellAgain();

  const isSameSession = watchSession();
  const opening = openFile(file, session)
    .catch((failure) => {
      if (!isSameSession()) return;
      console.error(failure);
      showDeviceToast('error', translator.t('Auth_Error'), translator.t('Auth_CannotOpenFile'));
    })
    .finally(() => {
      clearTimeout(timer);
      openings.delete(key);
    });
  const tell = () =>
    showToastMessage({
      type: 'neutral',
      position: 'bottom',
      bottomOffset: 20,
      text1: translator.t('Base_OpeningFile'),
      text2: getLocalName(file),
      subject: key,
      until: opening,
    });
  const timer = setTimeout(tell, PATIENCE_MS);
  openings.set(key, tell);
}
