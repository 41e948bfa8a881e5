import { RecordSummary, YAVImageBubble } from '@yav/core';
import type { StyleProp, ViewStyle } from 'react-native';
import type { PartnerRecord } from '../partners/PartnerRecord';
import { PictureHeader } from '../shared/PictureHeader';

type ClientHeaderProps = { client: PartnerRecord; style?: StyleProp<ViewStyle> };

export const ClientHeader = ({ client, style }: ClientHeaderProps) => (
  <PictureHeader picture={<YAVImageBubble metaFileId={client.picture?.id} />} style={style}>
    <RecordSummary title={client.simpleFullName} texts={[client.partnerSeq]} />
  </PictureHeader>
);
