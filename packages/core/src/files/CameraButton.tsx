import { CircleButton } from '@yav/ui';
import { StyleSheet, View } from 'react-native';
import { clearPhoto, enableCamera } from '../scanning/cameraSlice';
import { useBlockedApp } from '../screens/useBlockedApp';
import { useDispatch } from '../store/useDispatch';
import { useSelector } from '../store/useSelector';
import { useTranslator } from '../translations/useTranslator';
import type { ServerRecord } from '../values/records';
import { useFileSending } from './useFileSending';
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
  const { unsent, send, sendAgain } = useFileSending();
  useBlockedApp(unsent?.hasFailed === false);
  const user = useSelector((state) => state.user?.user) as ServerRecord;

  useTakenPhoto(cameraKey, ({ dateTime, pictureExtention, type, size: fileSize, base64 }) => {
    const name = getFileName({ user, dateTime, extension: pictureExtention });
    const photo = { name, type, size: fileSize, base64 };
    if (returnBase64) onUpload(photo as Sent);
    else send(photo, (stored) => onUpload(stored as Sent));
    dispatch(clearPhoto());
  });

  return (
    <View style={styles.container}>
      {unsent?.hasFailed && (
        <CircleButton
          iconName="arrow-clockwise"
          accessibilityLabel={t('Base_TryAgain')}
          size={size}
          onPress={sendAgain}
        />
      )}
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
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 16,
    pointerEvents: 'box-none',
  },
});
