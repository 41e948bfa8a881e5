import { useMetafileUri } from './useMetafileUri';

/** For the `image` of an `ObjectCard` whose source is another one. */
export const PICTURE_LAYOUT = {
  imageSize: { width: 50, height: 50 },
  resizeMode: 'contain',
  defaultIconSize: 50,
  // No wider than the picture: the names need the room.
  generalStyle: { flex: -1, marginRight: 12 },
} as const;

/** The `image` of an `ObjectCard`: a record's picture at its edge, or an icon in its place. */
export function usePictureImage(picture?: { id?: number } | null) {
  const getUri = useMetafileUri();
  return { ...PICTURE_LAYOUT, source: getUri(picture?.id) };
}
