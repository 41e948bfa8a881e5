import { showDeviceToast } from '../device/showDeviceToast';

export function reportUploadFailure(failure: unknown) {
  console.error('Could not upload the file:', failure);
  showDeviceToast('error', 'Error', `Could not upload the file.\n${failure}`);
}
