import { ImageBubble } from '@yav/ui';
import { type ComponentProps, useMemo } from 'react';
import { useMetafileUri } from './useMetafileUri';

type YAVImageBubbleProps = Omit<ComponentProps<typeof ImageBubble>, 'source'> & {
  metaFileId?: number | null;
};

/** A picture stored on the server, in a circle with small elements around it. */
export function YAVImageBubble({ metaFileId, ...bubbleProps }: YAVImageBubbleProps) {
  const getUri = useMetafileUri();
  const source = useMemo(() => getUri(metaFileId), [getUri, metaFileId]);
  return <ImageBubble {...bubbleProps} source={source} />;
}
