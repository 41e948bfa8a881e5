import type { Cameras } from './Camera.types';

// Browsers don't tell which way a camera looks: a second one is taken for the front camera.
export async function findCameras(): Promise<Cameras> {
  const devices = await navigator.mediaDevices.enumerateDevices();
  const cameraCount = devices.filter(({ kind }) => kind === 'videoinput').length;
  return {
    back: cameraCount > 0 ? { hasFlash: false } : undefined,
    front: cameraCount > 1 ? { hasFlash: false } : undefined,
  };
}
