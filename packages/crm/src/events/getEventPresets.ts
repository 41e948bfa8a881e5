import type { ScreenParams, ServerRecord } from '@yav/core';
import { MODEL } from '../models/MODEL';

const relatedTo = (model: string, { id }: ServerRecord) => ({
  relatedToSelect: model,
  relatedToSelectId: id,
});

/** What a new event holds of the record whose screen it is created from, and what of it is fixed. */
export function getEventPresets({
  lead,
  prospect,
  client,
  contact,
}: ScreenParams['EventFormScreen']) {
  if (lead) {
    return {
      eventLead: lead,
      leadReadonly: true,
      isLead: true,
      ...relatedTo(MODEL.Lead, lead),
    };
  }
  if (prospect) {
    return {
      partner: prospect,
      partnerReadonly: true,
      hideContactPartner: true,
      isProspect: true,
      ...relatedTo(MODEL.Partner, prospect),
    };
  }
  if (client) {
    return {
      partner: client,
      partnerReadonly: true,
      isPartner: true,
      ...relatedTo(MODEL.Partner, client),
    };
  }
  if (contact) {
    return {
      contactPartner: contact,
      contactPartnerReadonly: true,
      partner: contact.mainPartner,
      partnerReadonly: true,
      isContact: true,
      ...relatedTo(MODEL.Partner, contact),
    };
  }
  return {};
}
