import { useMetafileUri } from '@yav/core';
import type { PartnerRecord } from './PartnerRecord';

const LAYOUT = {
  imageSize: { width: 50, height: 50 },
  resizeMode: 'contain',
  defaultIconSize: 50,
  // No wider than the picture: the names need the room.
  generalStyle: { flex: -1, marginRight: 12 },
} as const;

/** A partner's picture at the edge of a card, or an icon in its place. */
export function usePictureImage(picture: PartnerRecord['picture']) {
  const getUri = useMetafileUri();
  return { ...LAYOUT, source: getUri(picture?.id) };
}
