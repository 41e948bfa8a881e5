import { useSelector } from '@yav/core';
import type { ComponentProps } from 'react';
import type { LeadRecord } from './LeadRecord';
import { LeadsCard } from './LeadsCard';

type LeadRowProps = { lead: LeadRecord } & Pick<
  ComponentProps<typeof LeadsCard>,
  'style' | 'onPress'
>;

export const LeadRow = ({ lead, ...card }: LeadRowProps) => (
  <LeadsCard
    {...card}
    leadsFullname={lead.simpleFullName}
    leadsCompany={lead.enterpriseName}
    leadsAddress={lead.primaryAddress}
    leadsFixedPhone={lead.fixedPhone}
    leadsPhoneNumber={lead.mobilePhone}
    leadsEmail={lead.emailAddress?.address}
    leadScoring={lead.leadScoringSelect}
    leadVersion={lead.version}
    leadsId={lead.id}
    leadsStatus={lead.leadStatus}
    allLeadStatus={useSelector((state) => state.lead.leadStatusList)}
    isDoNotSendEmail={lead.isDoNotSendEmail}
    isDoNotCall={lead.isDoNotCall}
  />
);
