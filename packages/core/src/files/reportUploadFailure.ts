import { showDeviceToast } from '../device/showDeviceToast';
import { SessionEnded } from '../server/openSession';

export function reportUploadFailure(failure: unknown) {
  if (failure instanceof SessionEnded) return;
  console.error('Could not upload the file:', failure);
  showDeviceToast('error', 'Error', `Could not upload the file.\n${failure}`);
}
