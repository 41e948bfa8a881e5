import { RecordSummary, YAVImageBubble } from '@yav/core';
import type { PartnerRecord } from '../partners/PartnerRecord';
import { PictureHeader } from '../shared/PictureHeader';

export const ContactHeader = ({ contact }: { contact: PartnerRecord }) => (
  <PictureHeader picture={<YAVImageBubble metaFileId={contact.picture?.id} />}>
    <RecordSummary
      title={contact.simpleFullName}
      texts={[
        { iconName: 'building-fill', title: contact.mainPartner?.fullName },
        { iconName: 'suitcase-lg-fill', title: contact.jobTitleFunction?.name },
      ]}
    />
  </PictureHeader>
);
