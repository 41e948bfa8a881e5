import { showDeviceToast } from '../device/showDeviceToast';
import { withdrawToast } from '../device/showToastMessage';
import { SessionEnded } from '../server/openSession';

/** Of several files that don't get through, one message is enough. */
const SUBJECT = 'upload';

export function reportUploadFailure(failure: unknown) {
  if (failure instanceof SessionEnded) return;
  console.error('Could not upload the file:', failure);
  showDeviceToast('error', 'Error', `Could not upload the file.\n${failure}`, SUBJECT);
}

/** For when a further try has got through. */
export const withdrawUploadFailure = () => withdrawToast(SUBJECT);
