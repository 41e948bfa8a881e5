import { FormScreen, type ScreenProps } from '@yav/core';
import { useSavedEmail } from '../shared/useSavedEmail';
import type { LeadRecord } from './LeadRecord';
import type { EditedLead } from './leadApi';
import { createLead, leadReducer, updateLead } from './leadSlice';

/** Who hasn't been asked is not written to. */
const NEW_LEAD = { leadScoringSelect: 0, isDoNotSendEmail: true, isDoNotCall: false };

export function LeadFormScreen({ route }: ScreenProps<'LeadFormScreen'>) {
  const getSavedEmail = useSavedEmail();
  return (
    <FormScreen<LeadRecord & EditedLead>
      formKey="crm_lead"
      place={leadReducer.places.lead}
      id={route.params?.idLead}
      getValue={(lead) => ({ ...lead, email: lead.emailAddress?.address })}
      getCreationValue={() => NEW_LEAD}
      actions={[
        {
          key: 'create-lead',
          type: 'create',
          write: (lead, { auth }) =>
            createLead({ lead: { ...lead, user: { id: auth.userId } }, ...getSavedEmail(lead) }),
          after: (navigation) => navigation.navigate('LeadListScreen'),
        },
        {
          key: 'update-lead',
          type: 'update',
          write: (lead) => updateLead({ lead, ...getSavedEmail(lead) }),
          after: (navigation, { id, version }) =>
            navigation.navigate('LeadDetailsScreen', { idLead: id, versionLead: version }),
        },
      ]}
    />
  );
}
