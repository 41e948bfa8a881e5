/*
 * Checks what reaches the phone's contacts when the save action of a client or a contact is
 * pressed. A small component registers the headers and fires the action, and the contact provider
 * is replaced by a spy.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { contactProvider, headerActionsProvider } from '@yav/core';
import { renderInApp } from '@yav/core/testing';
import { Button } from '@yav/ui';
import { CrmModule } from './crmModule';
import { usePartnerHeaders } from './usePartnerHeaders';

/**
 * Looks the action up at the press, not at render, since the hook registers it in the provider. If
 * it is missing, nothing is called and the expectation below fails.
 */
function Header({ actionID }: { actionID: string }) {
  usePartnerHeaders();
  const save = () =>
    headerActionsProvider
      .getHeaderOptions(actionID)
      ?.actions?.find(({ key }) => key.endsWith('-saveContact'))
      ?.onPress?.();
  return <Button title="Save" onPress={save} />;
}

const partner = {
  id: 7,
  simpleFullName: 'Claire Aubert',
  firstName: 'Claire',
  name: 'Aubert',
  mobilePhone: '06',
  emailAddress: { id: 1, address: 'claire@loire.example' },
  mainAddress: { fullName: '12 quai de la Fosse, 44000 Nantes', zip: '44000' },
  mainPartner: { id: 1, fullName: 'Cycles Loire' },
  description: '<p>Calls <b>back</b></p>',
};

// A client's whole name lands in firstName; a contact's is split and gets the company.
test.each([
  ['client', { firstName: 'Claire Aubert' }],
  ['contact', { firstName: 'Claire', lastName: 'Aubert', company: 'Cycles Loire' }],
])('the phone keeps a %s as the server has it', async (kind, names) => {
  const saveContact = jest.spyOn(contactProvider, 'saveContact').mockResolvedValue(true);
  await renderInApp(<Header actionID={`crm_${kind}_details`} />, {
    modules: [CrmModule],
    state: { [kind]: { [kind]: partner } },
  });
  await userEvent.press(screen.getByText('Save'));
  // The markup of the description is gone from the notes, and the street is the full address,
  // because the partner has no addressL4.
  expect(saveContact).toHaveBeenLastCalledWith(
    expect.objectContaining({
      ...names,
      mobilePhone: '06',
      notes: 'Calls back',
      email: 'claire@loire.example',
      address: expect.objectContaining({ street: partner.mainAddress.fullName, postCode: '44000' }),
    }),
  );
});
