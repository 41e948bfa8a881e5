import { CircleButton } from '@yav/ui';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { clearPhoto, enableCamera, type Photo } from '../scanning/cameraSlice';
import { useBlockedApp } from '../screens/useBlockedApp';
import { useDispatch } from '../store/useDispatch';
import { useSelector } from '../store/useSelector';
import { useTranslator } from '../translations/useTranslator';
import type { ServerRecord } from '../values/records';
import type { FileUpload } from './FileUpload';
import type { MetaFile } from './MetaFile';
import { reportUploadFailure } from './reportUploadFailure';
import { uploadBase64 } from './uploadBase64';
import { useFileSession } from './useFileSession';
import { useTakenPhoto } from './useTakenPhoto';

type PhotoNaming = { user: ServerRecord; dateTime: string; extension: string };

type CameraButtonProps<Sent> = {
  size?: number;
  cameraKey: string;
  /** Gets the file's record on the server; with `returnBase64`, the photo itself. */
  onUpload: (file: Sent) => void;
  returnBase64?: boolean;
  getFileName?: (naming: PhotoNaming) => string;
};

const getDefaultName = ({ user, dateTime, extension }: PhotoNaming) =>
  `Camera_${user?.name ?? ''}_${dateTime}.${extension}`;

/** Floats over the bottom of a screen, takes a photo and stores it on the server. */
export function CameraButton<Sent>({
  size = 70,
  cameraKey,
  onUpload,
  returnBase64 = false,
  getFileName = getDefaultName,
}: CameraButtonProps<Sent>) {
  const dispatch = useDispatch();
  const { t } = useTranslator();
  const [isUploading, setIsUploading] = useState(false);
  useBlockedApp(isUploading);
  const session = useFileSession();
  const user = useSelector((state) => state.user?.user) as ServerRecord;

  const handOver = async ({ dateTime, pictureExtention, type, size: fileSize, base64 }: Photo) => {
    let file: FileUpload | MetaFile | undefined;
    setIsUploading(true);
    try {
      const name = getFileName({ user, dateTime, extension: pictureExtention });
      const photo = { name, type, size: fileSize, base64 };
      file = returnBase64 ? photo : await uploadBase64(photo, session);
    } catch (failure) {
      reportUploadFailure(failure);
    } finally {
      setIsUploading(false);
    }
    if (file) onUpload(file as Sent);
  };

  useTakenPhoto(cameraKey, (photo) => {
    void handOver(photo);
    dispatch(clearPhoto());
  });

  return (
    <View style={styles.container}>
      <CircleButton
        iconName="camera-fill"
        accessibilityLabel={t('Base_OpenCamera')}
        isNeutralBackground
        size={size}
        onPress={() => dispatch(enableCamera(cameraKey))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  container: {
    position: 'absolute',
    bottom: 25,
    left: 0,
    right: 0,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
});
