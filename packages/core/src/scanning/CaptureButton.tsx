import { type RefObject, useRef } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { CameraHandle, CapturedFile } from '../platform/CameraPreview';
import { useTranslator } from '../translations/useTranslator';

type CaptureButtonProps = {
  camera: RefObject<CameraHandle | null>;
  onMediaCaptured: (file: CapturedFile) => void | Promise<void>;
  enabled: boolean;
  type: 'jpeg' | 'png';
  style?: StyleProp<ViewStyle>;
};

const QUALITY = 0.9;

export function CaptureButton({
  camera,
  onMediaCaptured,
  enabled,
  type,
  style,
}: CaptureButtonProps) {
  const { t } = useTranslator();
  const isCapturing = useRef(false);

  const capture = async () => {
    if (isCapturing.current) return;
    isCapturing.current = true;
    try {
      if (!camera.current) throw new Error('The camera is not ready');
      await onMediaCaptured(await camera.current.takePhoto({ type, quality: QUALITY }));
    } catch (failure) {
      console.error('Failed to take photo!', failure);
    } finally {
      isCapturing.current = false;
    }
  };

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('Base_TakePhoto')}
      disabled={!enabled}
      onPress={capture}
      style={({ pressed }) => [
        styles.ring,
        !enabled && styles.disabled,
        pressed && styles.pressed,
        style,
      ]}
    >
      <View style={styles.shutter} />
    </Pressable>
  );
}

const SIZE = 78;

const styles = StyleSheet.create({
  ring: {
    width: SIZE,
    height: SIZE,
    padding: 4,
    borderRadius: SIZE / 2,
    borderWidth: 6,
    borderColor: 'white',
  },
  shutter: { flex: 1, borderRadius: SIZE / 2, backgroundColor: 'white' },
  disabled: { opacity: 0.3, transform: [{ scale: 0.9 }] },
  pressed: { transform: [{ scale: 0.94 }] },
});
