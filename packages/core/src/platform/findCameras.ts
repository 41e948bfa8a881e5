import { hasPlatformFeatureAsync } from 'expo-device';
import { Platform } from 'react-native';
import type { Cameras } from './Camera.types';

export async function findCameras(): Promise<Cameras> {
  if (Platform.OS !== 'android') return { back: { hasFlash: true }, front: { hasFlash: false } };

  const [hasBack, hasFront, hasFlash] = await Promise.all([
    hasPlatformFeatureAsync('android.hardware.camera'),
    hasPlatformFeatureAsync('android.hardware.camera.front'),
    hasPlatformFeatureAsync('android.hardware.camera.flash'),
  ]);
  return {
    back: hasBack ? { hasFlash } : undefined,
    front: hasFront ? { hasFlash: false } : undefined,
  };
}
