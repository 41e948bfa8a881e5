/*
 * Lists the five names of a ticket under translated labels, with a text of its own for when there
 * is nothing to show. It takes plain names, so the caller picks them from the records.
 */
import { LabelledValues } from '@yav/core';

type Name = string | null;

/** Whom and what a ticket is about, by names. */
export const DropdownGeneralView = (names: {
  project?: Name;
  customerPartner?: Name;
  contactPartner?: Name;
  assignedToUser?: Name;
  responsibleUser?: Name;
}) => (
  <LabelledValues
    empty="Helpdesk_NoGeneralInformation"
    rows={[
      ['Helpdesk_Project', names.project],
      ['Helpdesk_CustomPartner', names.customerPartner],
      ['Helpdesk_ContactPartner', names.contactPartner],
      ['Helpdesk_Assigned_To', names.assignedToUser],
      ['Helpdesk_User_In_Charge', names.responsibleUser],
    ]}
  />
);
