import { type BarcodeType, CameraView } from 'expo-camera';
import { type Ref, useImperativeHandle, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { CameraSide } from './Camera.types';
import { canReadCodes } from './canReadCodes';

export type CapturedFile = { uri: string };

export type CameraHandle = {
  takePhoto: (settings: { type: 'jpeg' | 'png'; quality: number }) => Promise<CapturedFile>;
};

export type ReadCode = { type: string; value: string };

type CameraPreviewProps = {
  ref?: Ref<CameraHandle>;
  side: CameraSide;
  flash: 'on' | 'off';
  /** From then on photos can be taken. */
  onReady: () => void;
  onCodesRead: (codes: ReadCode[]) => void;
  style?: StyleProp<ViewStyle>;
};

const CODE_TYPES: Partial<Record<BarcodeType, string>> = {
  code128: 'code-128',
  code39: 'code-39',
  code93: 'code-93',
  ean13: 'ean-13',
  ean8: 'ean-8',
  qr: 'qr',
};

const READER_SETTINGS = { barcodeTypes: Object.keys(CODE_TYPES) as BarcodeType[] };

export function CameraPreview({
  ref,
  side,
  flash,
  onReady,
  onCodesRead,
  style,
}: CameraPreviewProps) {
  const view = useRef<CameraView>(null);

  useImperativeHandle(ref, () => ({
    takePhoto: async ({ type, quality }) => {
      const picture = await view.current?.takePictureAsync({
        quality,
        imageType: type === 'jpeg' ? 'jpg' : type,
        // Keeps the picture's metadata in the file.
        exif: true,
      });
      if (!picture) throw new Error('The camera is not ready');
      return picture;
    },
  }));

  return (
    <CameraView
      ref={view}
      facing={side}
      flash={flash}
      onCameraReady={onReady}
      barcodeScannerSettings={READER_SETTINGS}
      onBarcodeScanned={
        canReadCodes()
          ? ({ type, data }) =>
              onCodesRead([{ type: CODE_TYPES[type as BarcodeType] ?? type, value: data }])
          : undefined
      }
      style={style}
    />
  );
}
