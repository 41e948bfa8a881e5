import { useEffect, useState } from 'react';
import type { Cameras } from '../platform/Camera.types';
import { findCameras } from '../platform/findCameras';
import { requestCameraPermission } from '../platform/requestCameraPermission';

async function openCameras(): Promise<Cameras | null> {
  try {
    return (await requestCameraPermission()) ? await findCameras() : null;
  } catch (failure) {
    console.warn('The camera cannot be used:', failure);
    return null;
  }
}

/**
 * The cameras that the user lets the app use, asked for at each opening; nothing until then.
 * `onRefused` must keep its identity.
 */
export function useCameraAccess(isWanted: boolean, onRefused: () => void): Cameras | null {
  const [cameras, setCameras] = useState<Cameras | null>(null);

  useEffect(() => {
    if (!isWanted) return;
    let isCurrent = true;
    void openCameras().then((found) => {
      if (!isCurrent) return;
      setCameras(found);
      if (!found) onRefused();
    });
    return () => {
      isCurrent = false;
    };
  }, [isWanted, onRefused]);

  return isWanted ? cameras : null;
}
