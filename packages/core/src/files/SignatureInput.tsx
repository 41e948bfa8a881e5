/*
 * A form field that switches between showing a signature and drawing one, in place or in a popup.
 * What the user draws, picks or photographs goes to submit, which closes the drawing area and then
 * either hands the text to onChange at once or uploads the file and reports the server's record
 * when it has arrived. Until then the file is kept as unsent, and it goes before the stored
 * signature in what is shown and deleted. The flag isDrawn lives here because the back button, the
 * check for unsaved entries and the drawing area share it.
 */
import { checkNullString, Icon, Image, Text, useClosedByBack, useThemeColor } from '@yav/ui';
import { useCallback, useEffect, useMemo, useState } from 'react';
import {
  ActivityIndicator,
  Modal,
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useUnsavedEntry } from '../store/useUnsavedEntry';
import { useTranslator } from '../translations/useTranslator';
import { getDataUrl } from './getDataUrl';
import type { MetaFile } from './MetaFile';
import { SIGNATURE_HEIGHT, SignatureDrawing, type SignatureFile } from './SignatureDrawing';
import { useFileSending } from './useFileSending';
import { useStoredFileActions } from './useStoredFileActions';
import { YAVImage } from './YAVImage';

/**
 * Signature is what onChange hands out: a string with returnBase64String, otherwise the type of
 * the server's record. The casts in submit rely on the caller to make the two agree.
 */
type SignatureInputProps<Signature> = {
  title?: string;
  /** The stored signature; in base64 mode its data URL. */
  defaultValue?: MetaFile | string | null;
  /**
   * When this turns true during drawing, the drawing area is told that editing is over and submits
   * what is drawn, or closes if there is nothing.
   */
  readonly?: boolean;
  required?: boolean;
  /** Gets the signature's record on the server, in base64 mode its data URL. */
  onChange?: (signature: Signature | null) => void;
  enableFileSelection?: boolean;
  enablePicture?: boolean;
  /**
   * Decides which field gets a photo. Signature fields that are shown together need keys of their
   * own, since the default is the same for each.
   */
  cameraKey?: string;
  canvaSize?: number;
  returnBase64String?: boolean;
  iconSize?: number;
  /** The user signs in a window over the screen. */
  popup?: boolean;
  /** Asks before the phone's back button takes away what was drawn. */
  confirmLoss?: (goOn: () => void) => void;
  style?: StyleProp<ViewStyle>;
};

/**
 * Height of the field itself when signing happens in the popup; the canvas in the popup keeps
 * SIGNATURE_HEIGHT.
 */
const POPUP_DISPLAY_HEIGHT = 100;

export function SignatureInput<Signature>({
  title,
  defaultValue,
  readonly = false,
  required = false,
  onChange,
  enableFileSelection = true,
  enablePicture = true,
  cameraKey = 'signature_answer',
  canvaSize,
  returnBase64String = false,
  iconSize = 25,
  popup = false,
  confirmLoss = (goOn) => goOn(),
  style,
}: SignatureInputProps<Signature>) {
  const colors = useThemeColor();
  const { t } = useTranslator();
  const { noteUpload, removeFile } = useStoredFileActions();
  const { unsent, send, finish, sendAgain, drop } = useFileSending();
  const { width: windowWidth } = useWindowDimensions();
  const [isDrawing, setIsDrawing] = useState(false);
  const [isDrawn, setIsDrawn] = useState(false);
  // Three quarters of the window's width unless the caller sets one: a window of 400 gives 300.
  const size = canvaSize ?? windowWidth * 0.75;
  // Only an object with an id counts as stored. The optional chaining is needed because typeof
  // null is 'object' too; null, undefined and a data URL all end up as null here.
  const stored: MetaFile | null =
    typeof defaultValue === 'object' && defaultValue?.id != null ? defaultValue : null;
  // The id is watched instead of the object, so that a form handing in a new object for the same
  // record doesn't break off a drawing. A change from 4 to 9 does end it.
  const storedId = stored?.id;

  const startDrawing = () => setIsDrawing(true);
  // Both flags have to fall together: with isDrawn left true, the field would still count as an
  // unsaved entry after the drawing area has closed. The empty dependency list keeps the function
  // the same between renders.
  const stopDrawing = useCallback(() => {
    setIsDrawing(false);
    setIsDrawn(false);
  }, []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another signature ends the drawing
  useEffect(stopDrawing, [storedId]);

  // Only a drawing that has begun is worth a question. confirmLoss gets stopDrawing to call if the
  // user agrees; the default calls it straight away.
  const goBack = () => (isDrawn ? confirmLoss(stopDrawing) : stopDrawing());
  // In a popup the Modal's onRequestClose calls goBack instead, so the hook is active only while
  // drawing in place.
  useClosedByBack(isDrawing && !popup, goBack);
  // The form around it forgets what its fields have under way while its menu rests.
  useUnsavedEntry(() => isDrawn);

  // Serves the drawing, the picked document and the photo alike. In base64 mode it ends after
  // onChange; otherwise it returns what finish() reports, which the form can wait for.
  const submit = async (signature: SignatureFile) => {
    // The signature has already been read by now, so the drawing area can make room for the
    // pending picture before the upload starts.
    stopDrawing();
    if (returnBase64String) {
      onChange?.(signature.fullBase64 as Signature);
      return;
    }
    // The callback runs only after a successful upload, be it the first attempt or a later
    // sendAgain. It still sees the stored signature from the time of submission, so it refers to
    // the replaced one even when onChange has put the new record in defaultValue.
    send(signature, (sent) => {
      noteUpload(sent);
      onChange?.(sent as Signature);
      // Only now: a failed upload must leave the record with the signature that it had.
      if (stored) void removeFile(stored);
    });
    return finish();
  };

  // Works in two stages: if there is an unsent file, only that is dropped and neither the stored
  // signature nor the form's value is touched. So a failed replacement can be given up without
  // losing the old signature, which a second press then deletes.
  const remove = async () => {
    if (unsent) return drop();
    // Awaited so that the form hears of the empty field only after the removal has run; if it
    // rejects, onChange isn't called.
    if (stored) await removeFile(stored);
    onChange?.(null);
  };

  const borderColor = (required && !stored && !unsent ? colors.errorColor : colors.secondaryColor)
    .background;
  const frame = [styles.frame, { borderColor, backgroundColor: colors.backgroundColor }];
  const displaySize = { width: size, height: popup ? POPUP_DISPLAY_HEIGHT : SIGNATURE_HEIGHT };
  const unsentFile = unsent?.file;
  // Keeps the same source object while the unsent file is the same, and spares building its long
  // data URL at each render.
  const unsentPicture = useMemo(() => unsentFile && { uri: getDataUrl(unsentFile) }, [unsentFile]);
  // Placed either in the field itself or in the modal, depending on popup, and never in both.
  const drawing = (
    <View style={frame}>
      <SignatureDrawing
        size={size}
        iconSize={iconSize}
        initialPicture={returnBase64String ? (defaultValue as string | null) : null}
        enableFileSelection={enableFileSelection}
        enablePicture={enablePicture}
        cameraKey={cameraKey}
        isDrawn={isDrawn}
        onDrawn={setIsDrawn}
        onSubmit={submit}
        onClose={stopDrawing}
        isOver={readonly}
      />
    </View>
  );

  return (
    <View style={[styles.container, style]}>
      {checkNullString(title) ? null : <Text style={styles.title}>{title}</Text>}
      {isDrawing && !popup ? (
        drawing
      ) : (
        <View style={styles.row}>
          {/* The empty frame is where everybody taps to sign; a picture in it opens by itself. */}
          <Pressable
            accessible={false}
            disabled={readonly || Boolean(unsent ?? defaultValue)}
            onPress={startDrawing}
            style={[frame, displaySize]}
          >
            {unsentPicture ? (
              <Image source={unsentPicture} imageSize={displaySize} resizeMode="contain" />
            ) : (
              <YAVImage
                metaFile={returnBase64String ? null : stored}
                imageSize={displaySize}
                resizeMode="contain"
                enableImageViewer
                defaultIconSize={popup ? 50 : size / 2}
              />
            )}
          </Pressable>
          {!readonly && (
            <View style={styles.tools}>
              {unsent && !unsent.hasFailed && (
                <ActivityIndicator color={colors.primaryColor.background} />
              )}
              <Icon
                name="arrow-clockwise"
                accessibilityLabel={t('Base_TryAgain')}
                size={iconSize}
                color={colors.secondaryColor_dark.background}
                visible={unsent?.hasFailed === true}
                touchable
                onPress={sendAgain}
              />
              <Icon
                name="vector-pen"
                accessibilityLabel={t('Base_Sign')}
                size={iconSize}
                color={colors.secondaryColor_dark.background}
                touchable
                onPress={startDrawing}
              />
              <Icon
                name="trash3-fill"
                accessibilityLabel={t('Base_DeleteSignature')}
                size={iconSize}
                color={colors.errorColor.background}
                visible={(unsent ?? stored) != null}
                touchable
                onPress={remove}
              />
            </View>
          )}
        </View>
      )}
      {popup && (
        <Modal visible={isDrawing} transparent animationType="fade" onRequestClose={goBack}>
          <View style={styles.backdrop}>{drawing}</View>
        </Modal>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { alignSelf: 'center', marginVertical: 4 },
  title: { marginLeft: 8 },
  row: { flexDirection: 'row', alignItems: 'center' },
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 7,
    overflow: 'hidden',
  },
  tools: { gap: 20, marginHorizontal: 8 },
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
});
