/*
 * Lets the user draw a signature, pick a document or take a photo, and passes the result to
 * onSubmit as a file. The canvas keeps the strokes and is read through a ref only on submission.
 * Whether something is drawn is state of the parent, which learns it from onDrawn and gives it
 * back as isDrawn. Confirming, saving the form and the end of editing all send a drawing through
 * submitDrawing.
 */
import { Icon, useStableCallback, useThemeColor } from '@yav/ui';
import { useCallback, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { SignatureCanvas, type SignatureCanvasHandle } from '../platform/SignatureCanvas';
import type { FinishField } from '../store/FieldWork';
import { useFieldWork } from '../store/useFieldWork';
import { useTranslator } from '../translations/useTranslator';
import type { FileUpload, PickedDocument } from './FileUpload';
import { handleDocumentSelection } from './handleDocumentSelection';
import { PictureIcon } from './PictureIcon';
import { parseSignature } from './parseSignature';

/**
 * Carries the full text besides the bare base64, because a field in base64 mode hands out the
 * former and uploads nothing.
 */
export type SignatureFile = FileUpload & Pick<PickedDocument, 'fullBase64'>;

/**
 * Returns what a form expects of a field's finishing work, so that submitDrawing can also serve as
 * that work.
 */
type FinishDrawing = (signature: SignatureFile) => ReturnType<FinishField>;

type SignatureDrawingProps = {
  size: number;
  iconSize: number;
  initialPicture?: string | null;
  enableFileSelection: boolean;
  enablePicture: boolean;
  cameraKey: string;
  /** There is something to lose. */
  isDrawn: boolean;
  /**
   * Gets true when a stroke starts and false after erasing.
   */
  onDrawn: (isDrawn: boolean) => void;
  /** Resolves when the signature has arrived, or with what keeps it from that. */
  onSubmit: FinishDrawing;
  onClose: () => void;
  /** The field is no longer edited: what was drawn by then counts. */
  isOver: boolean;
};

/**
 * The field that shows the signature uses the same height, so its frame doesn't jump when drawing
 * starts in place.
 */
export const SIGNATURE_HEIGHT = 300;

/** Where the user signs; a picked document or a photo may stand in for the drawing. */
export function SignatureDrawing({
  size,
  iconSize,
  initialPicture,
  enableFileSelection,
  enablePicture,
  cameraKey,
  isDrawn,
  onDrawn,
  onSubmit,
  onClose,
  isOver,
}: SignatureDrawingProps) {
  const colors = useThemeColor();
  const { t } = useTranslator();
  const canvas = useRef<SignatureCanvasHandle>(null);
  // Changes only with onDrawn, so a new render doesn't give the canvas another handler.
  const noteStroke = useCallback(() => onDrawn(true), [onDrawn]);

  const erase = () => {
    canvas.current?.clear();
    // Without this the confirm icon would stay active and the form would still submit the canvas
    // on saving, though it has just been cleared.
    onDrawn(false);
  };
  const submitDrawing = async () => {
    // With no canvas mounted or nothing read from it, picture is empty and onSubmit isn't called.
    const picture = await canvas.current?.read();
    return picture ? onSubmit(parseSignature(picture)) : undefined;
  };
  // Who signs and saves means his signature, confirmed or not.
  useFieldWork(isDrawn && submitDrawing);
  // A drawing that has begun is submitted; without one there is nothing to keep and the drawing
  // area just closes.
  const endDrawing = useStableCallback(() => (isDrawn ? submitDrawing() : onClose()));
  useEffect(() => {
    // An effect can't return a promise, so the submission runs on by itself.
    if (isOver) void endDrawing();
  }, [isOver, endDrawing]);

  const iconProps = { size: iconSize, color: colors.secondaryColor_dark.background };
  return (
    <View style={styles.row}>
      <SignatureCanvas
        ref={canvas}
        width={size}
        height={SIGNATURE_HEIGHT}
        backgroundColor={colors.screenBackgroundColor}
        penColor={colors.text}
        accessibilityLabel={t('Base_Signature')}
        initialPicture={initialPicture}
        onStrokeStart={noteStroke}
      />
      <View style={styles.tools}>
        <Icon
          {...iconProps}
          name="x-lg"
          accessibilityLabel={t('Base_Close')}
          touchable
          onPress={onClose}
        />
        <View style={styles.space} />
        {enableFileSelection && (
          <Icon
            {...iconProps}
            name="upload"
            accessibilityLabel={t('Base_ChooseFile')}
            touchable
            onPress={() => handleDocumentSelection(onSubmit)}
          />
        )}
        {enablePicture && <PictureIcon cameraKey={cameraKey} size={iconSize} onChange={onSubmit} />}
        <Icon
          {...iconProps}
          name="eraser"
          accessibilityLabel={t('Base_EraseSignature')}
          touchable
          onPress={erase}
        />
        <Icon
          {...iconProps}
          name="check-lg"
          accessibilityLabel={t('Base_ConfirmSignature')}
          color={(isDrawn ? colors.successColor : colors.secondaryColor).background}
          touchable={isDrawn}
          onPress={submitDrawing}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  tools: { alignItems: 'center', justifyContent: 'center', gap: 20, marginHorizontal: 8 },
  space: { flex: 1 },
});
