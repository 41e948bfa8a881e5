import { RecordSummary, useBinaryPictureUri, useSelector, useTranslator } from '@yav/core';
import { ImageBubble, InfoBubble, useThemeColor } from '@yav/ui';
import { MODEL } from '../models/MODEL';
import { EditableScore } from '../shared/EditableScore';
import { PictureHeader } from '../shared/PictureHeader';
import type { LeadRecord } from './LeadRecord';
import { updateLeadScore } from './leadSlice';

export function LeadHeader({ lead }: { lead: LeadRecord }) {
  const { t } = useTranslator();
  const { cautionColor } = useThemeColor();
  const getPictureUri = useBinaryPictureUri();
  const statuses = useSelector((state) => state.lead.leadStatusList);
  const { id, version, simpleFullName, enterpriseName, jobTitleFunction, leadStatus } = lead;

  return (
    <PictureHeader
      networkData={{ fullName: simpleFullName, company: enterpriseName }}
      picture={
        <ImageBubble
          source={getPictureUri(id, version, MODEL.Lead)}
          listComponent={[
            lead.isDoNotSendEmail && (
              <InfoBubble
                iconName="envelope-slash-fill"
                badgeColor={cautionColor}
                indication={t('Crm_ThisLeadDoesNotAcceptEmails')}
              />
            ),
            lead.isDoNotCall && (
              <InfoBubble
                iconName="telephone-x-fill"
                badgeColor={cautionColor}
                indication={t('Crm_ThisLeadDoesNotAcceptCall')}
              />
            ),
          ]}
        />
      }
    >
      <RecordSummary
        title={simpleFullName}
        texts={[
          enterpriseName && { iconName: 'building-fill', title: enterpriseName },
          jobTitleFunction && { iconName: 'suitcase-lg-fill', title: jobTitleFunction.name },
        ]}
        badges={[{ record: leadStatus, among: statuses }]}
      >
        <EditableScore
          model={MODEL.Lead}
          record={lead}
          score={lead.leadScoringSelect}
          write={(newScore, leadVersion) => updateLeadScore({ leadId: id, leadVersion, newScore })}
        />
      </RecordSummary>
    </PictureHeader>
  );
}
