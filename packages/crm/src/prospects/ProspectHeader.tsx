import { RecordSummary, useSelector, useTypes, YAVImageBubble } from '@yav/core';
import { useThemeColor } from '@yav/ui';
import { MODEL } from '../models/MODEL';
import type { PartnerRecord } from '../partners/PartnerRecord';
import { EditableScore } from '../shared/EditableScore';
import { PictureHeader } from '../shared/PictureHeader';
import { updateProspectScore } from './prospectSlice';

export function ProspectHeader({ prospect }: { prospect: PartnerRecord }) {
  const { progressColor, plannedColor } = useThemeColor();
  const companyType = useTypes().Partner?.partnerTypeSelect?.Company;
  const hasStatus = useSelector(({ appConfig }) => appConfig.crm?.crmProcessOnPartner === true);
  const statuses = useSelector((state) => state.prospect.prospectStatusList);
  const { id, simpleFullName, partnerTypeSelect } = prospect;
  const isCompany = partnerTypeSelect != null && partnerTypeSelect === companyType;

  return (
    <PictureHeader
      picture={<YAVImageBubble metaFileId={prospect.picture?.id} />}
      networkData={isCompany ? { company: simpleFullName } : { fullName: simpleFullName }}
    >
      <RecordSummary
        title={simpleFullName}
        badges={[
          { title: prospect.partnerCategory?.name, color: progressColor },
          { title: prospect.industrySector?.name, color: plannedColor },
          hasStatus ? { record: prospect.partnerStatus, among: statuses } : {},
        ]}
      >
        <EditableScore
          model={MODEL.Partner}
          record={prospect}
          score={prospect.leadScoringSelect}
          write={(newScore, partnerVersion) =>
            updateProspectScore({ partnerId: id, partnerVersion, newScore })
          }
        />
      </RecordSummary>
    </PictureHeader>
  );
}
