/*
 * Checks how contact data is turned into the phone's record, and which toast and result each way
 * through `saveContact` ends in. The platform's contacts and the last step of the toasts are
 * mocked, while the code between them runs for real.
 */
import { openContactForm, requestContactsAccess } from '../platform/contacts';
import { contactProvider } from './contactProvider';
import { parseContactData } from './parseContactData';
import { showToastMessage } from './showToastMessage';

jest.mock('../platform/contacts', () => ({
  openContactForm: jest.fn(),
  requestContactsAccess: jest.fn(),
}));
// `showDeviceToast` isn't mocked: it passes its request on to this function, so the tests see the
// texts just as they would enter the queue.
jest.mock('./showToastMessage', () => ({ showToastMessage: jest.fn() }));

test('gives the phone only what is known of a contact', () => {
  expect(parseContactData(null)).toEqual({});
  // `displayName` is only set on Android, so this expects the tests to run with that platform.
  expect(parseContactData({ firstName: 'Ann' })).toEqual({ givenName: 'Ann', displayName: 'Ann' });
  expect(
    parseContactData({
      firstName: 'Ann',
      lastName: 'Lee',
      fixedPhone: '2',
      mobilePhone: '1',
      address: {},
    }),
  ).toEqual({
    givenName: 'Ann',
    familyName: 'Lee',
    displayName: 'Ann Lee',
    phoneNumbers: [
      { label: 'mobile', number: '1' },
      { label: 'fixed', number: '2' },
    ],
    postalAddresses: [
      expect.objectContaining({ label: 'main address', formattedAddress: '   ', city: '' }),
    ],
  });
});

// In the first row the two flags have no effect: the empty first name throws before access is
// asked for. The doubled "Error:" in its text comes from writing the Error object into the
// message.
test.each([
  ['', true, true, 'Error adding contact: Error: Required contact data is missing.'],
  ['Ann', false, true, 'Contacts permission denied.'],
  ['Ann', true, false, 'Contact addition was canceled.'],
  ['Ann', true, true, 'Contact Ann added successfully.'],
])('saves %j, allowed: %s, saved: %s', async (firstName, isAllowed, isSaved, text) => {
  jest.mocked(requestContactsAccess).mockResolvedValue(isAllowed);
  jest.mocked(openContactForm).mockResolvedValue(isSaved);
  // Only the text of the last row contains "success", so it alone expects true.
  await expect(contactProvider.saveContact({ firstName })).resolves.toBe(text.includes('success'));
  expect(showToastMessage).toHaveBeenLastCalledWith(expect.objectContaining({ text2: text }));
});
