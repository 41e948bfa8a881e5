/*
 * Shows the picture of a stored file and can open the file on a press. The source depends on the
 * id alone, so a record that lacks a file name is still displayed, only without the press.
 */
import { Image } from '@yav/ui';
import { type ComponentProps, useMemo } from 'react';
import { Pressable } from 'react-native';
import { isMetaFile, type MetaFile } from './MetaFile';
import { useMetafileUri } from './useMetafileUri';
import { useStoredFileActions } from './useStoredFileActions';

type YAVImageProps = Pick<
  ComponentProps<typeof Image>,
  'imageSize' | 'generalStyle' | 'resizeMode' | 'defaultIconSize'
> & {
  metaFile?: Partial<MetaFile> | null;
  /** A press opens the picture in another app. */
  enableImageViewer?: boolean;
};

/** A picture stored on the server. */
export function YAVImage({
  metaFile,
  enableImageViewer = false,
  defaultIconSize = 60,
  ...imageProps
}: YAVImageProps) {
  const getUri = useMetafileUri();
  const { openFile } = useStoredFileActions();
  const id = metaFile?.id;
  // The same id keeps the same source object, so a render of the parent doesn't hand Image a new
  // one.
  const source = useMemo(() => getUri(id), [getUri, id]);
  const image = <Image {...imageProps} source={source} defaultIconSize={defaultIconSize} />;

  // The guard also narrows the partial record to one with id and name, which the label and
  // openFile need.
  if (!enableImageViewer || !isMetaFile(metaFile)) return image;
  return (
    <Pressable
      accessibilityRole="imagebutton"
      accessibilityLabel={metaFile.fileName}
      onPress={() => openFile(metaFile)}
    >
      {image}
    </Pressable>
  );
}
