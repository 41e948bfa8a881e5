/*
 * A form field for one file, with its name, an optional preview and icons for what can be done at
 * the moment. Picking, uploading, opening and deleting are left to useFieldFile, which returns the
 * current file and its state; the visible icons and the colour of the frame are derived from
 * these. A photo takes a detour through the store: the camera icon dispatches the field's key, and
 * useFieldFile is given the same key to receive the photo.
 */
import { checkNullString, Icon, Image, Text, useThemeColor } from '@yav/ui';
import { type ReactNode, useMemo } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { DocumentTypeGroup } from '../platform/pickDocument';
import { enableCamera } from '../scanning/cameraSlice';
import { useDispatch } from '../store/useDispatch';
import { useTranslator } from '../translations/useTranslator';
import { formatFileSize } from './formatFileSize';
import { isMetaFile } from './MetaFile';
import { type FieldFile, useFieldFile } from './useFieldFile';
import { useMetafileUri } from './useMetafileUri';

/**
 * Sent is a string with returnBase64String and otherwise the type of the server's record; the
 * caller has to choose it to match.
 */
type UploadFileInputProps<Sent> = {
  title?: string;
  /**
   * A string is the data URL that base64 mode has handed out earlier and that the form now gives
   * back.
   */
  defaultValue?: FieldFile | string | null;
  /** Gets the file's record on the server, in base64 mode its data URL, and null after a deletion. */
  onUpload?: (file: Sent | null) => void;
  returnBase64String?: boolean;
  required?: boolean;
  readonly?: boolean;
  documentTypesAllowed?: DocumentTypeGroup;
  canDeleteFile?: boolean;
  displayPreview?: boolean;
  maxSize?: number | null;
  canTakePicture?: boolean;
  getFileName?: (extension: string, dateTime: string) => string;
  style?: StyleProp<ViewStyle>;
};

/**
 * In bytes and exclusive: a document of 4,999,999 is accepted, one of 5,000,000 is refused.
 */
const DEFAULT_MAX_SIZE = 5_000_000;
const ICON_SIZE = 28;
const PREVIEW_SIZE = { width: 60, height: 60 };

/**
 * For the extension jpeg and the time 2024-05-02T08:00:00.000Z this gives
 * picture_2024-05-02T08:00:00.000Z.jpeg.
 */
const getDefaultName = (extension: string, dateTime: string) => `picture_${dateTime}.${extension}`;

/** A form field that holds one file. */
export function UploadFileInput<Sent>({
  title,
  defaultValue = null,
  onUpload = (file) => console.log('Uploaded file:', isMetaFile(file) ? file.id : 'none'),
  returnBase64String = false,
  required = false,
  readonly = false,
  documentTypesAllowed = 'allFiles',
  canDeleteFile = true,
  displayPreview = false,
  maxSize,
  canTakePicture = true,
  getFileName = getDefaultName,
  style,
}: UploadFileInputProps<Sent>) {
  const colors = useThemeColor();
  const { t } = useTranslator();
  const dispatch = useDispatch();
  // The title tells the fields apart, for example 'Receiptcamera_upload' for 'Receipt'. Fields
  // that are shown together and take photos need titles that differ.
  const cameraKey = `${title}camera_upload`;
  // Replaces null as well as undefined, whereas a default in the parameter list would let null
  // through. A limit of 0 is kept.
  const sizeLimit = maxSize ?? DEFAULT_MAX_SIZE;
  const { file, isTooBig, isUploading, hasFailed, sendAgain, pickFile, openFile, deleteFile } =
    useFieldFile({
      defaultValue,
      onUpload,
      returnBase64String,
      documentTypesAllowed,
      sizeLimit,
      cameraKey,
      getFileName,
    });

  // Gives the icons of the row one look. Each is listed there without a condition around it, and
  // isShown decides whether it is visible.
  const renderIcon = (name: string, label: string, isShown: boolean, onPress: () => void) => (
    <Icon
      name={name}
      accessibilityLabel={label}
      size={ICON_SIZE}
      color={colors.secondaryColor_dark.background}
      visible={isShown}
      touchable
      onPress={onPress}
      style={styles.icon}
    />
  );

  // A failed upload counts as unsent, so the user can get rid of it even where canDeleteFile
  // forbids deleting.
  const isUnsent = isUploading || hasFailed;
  // The field has to be empty before it offers a choice, so a file is replaced by deleting it
  // first.
  const canChoose = !file && !isUploading && !readonly;
  // A photo is no PDF, so a field that takes only those doesn't offer the camera.
  const offersCamera = canTakePicture && documentTypesAllowed !== 'pdf';
  const borderColor = (required && !file ? colors.errorColor : colors.secondaryColor).background;
  return (
    <View style={[styles.container, style]}>
      {checkNullString(title) ? null : <Text style={styles.title}>{title}</Text>}
      <View style={[styles.box, { backgroundColor: colors.backgroundColor, borderColor }]}>
        {displayPreview && file ? <FilePreview file={file} /> : null}
        <Text numberOfLines={1} style={styles.name}>
          {file ? (file.name ?? file.fileName) : t('Base_ChooseFile')}
        </Text>
        {isUploading && <ActivityIndicator color={colors.primaryColor.background} />}
        {renderIcon('arrow-clockwise', t('Base_TryAgain'), hasFailed, sendAgain)}
        {renderIcon(
          'x-lg',
          t('Base_DeleteFile'),
          (canDeleteFile || isUnsent) && !!file && !readonly,
          deleteFile,
        )}
        {renderIcon('arrows-angle-expand', t('Base_OpenFile'), isMetaFile(file), () => {
          // Checked again although the icon is hidden otherwise: only the guard narrows file to
          // the record that openFile takes.
          if (isMetaFile(file)) void openFile(file);
        })}
        {renderIcon('camera-fill', t('Base_OpenCamera'), canChoose && offersCamera, () =>
          dispatch(enableCamera(cameraKey)),
        )}
        {renderIcon('upload', t('Base_ChooseFile'), canChoose, pickFile)}
      </View>
      {isTooBig && (
        <Text textColor={colors.errorColor.background} style={styles.title}>
          {t('Base_FileSizeUploadError', { maxSize: formatFileSize(sizeLimit) })}
        </Text>
      )}
    </View>
  );
}

/**
 * Previews a stored file by its id and any other by its own text. Without either, the source stays
 * undefined.
 */
function FilePreview({ file }: { file: FieldFile }): ReactNode {
  const getUri = useMetafileUri();
  const isStored = isMetaFile(file);
  // The text is used as the URI unchanged, so it has to be a complete data URL such as
  // data:image/png;base64,AAEC. The dependencies are the id and the text, not the file, so another
  // object with the same content keeps the source.
  const source = useMemo(
    () => (isStored ? getUri(file.id) : file.base64 ? { uri: file.base64 } : undefined),
    [getUri, isStored, file.id, file.base64],
  );

  // Has to come after the hooks, because React needs them to run in the same order at each render.
  if (isStored && file.fileName?.includes('pdf')) return null;
  return (
    <Image source={source} imageSize={PREVIEW_SIZE} resizeMode="contain" defaultIconSize={60} />
  );
}

const styles = StyleSheet.create({
  container: { width: '90%', alignSelf: 'center', marginVertical: 4 },
  title: { marginLeft: 8 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderWidth: 1,
    borderRadius: 7,
  },
  name: { flex: 1, marginHorizontal: 4 },
  icon: { marginLeft: 16 },
});
