/*
 * Checks the links handed to the phone for maps, directions and mail, and the toast that follows
 * when a link can't be opened. The platform's link functions are mocked, so nothing is really
 * opened, and the links are compared in their final, encoded form.
 */
import { canOpenLink, openLink } from '../platform/links';
import { createGoogleMapsDirectionsURL } from './createGoogleMapsDirectionsURL';
import { linkingProvider } from './linkingProvider';
import { androidMapURLBuilder, iosMapURLBuilder, TransportType } from './mapURLBuilder';
import { showToastMessage } from './showToastMessage';

jest.mock('../platform/links', () => ({ canOpenLink: jest.fn(), openLink: jest.fn() }));
jest.mock('./showToastMessage', () => ({ showToastMessage: jest.fn() }));

beforeEach(() => {
  // This forgets the calls, which the count of one toast below relies on, but not the mocked
  // results. Hence `canOpenLink` is set again on the next line, as some rows make it answer false
  // or reject.
  jest.clearAllMocks();
  jest.mocked(canOpenLink).mockResolvedValue(true);
});

// Both platforms' builders are called directly, so the rows don't depend on the platform the tests
// run on. The links are built while the table is set up, before any test starts.
test.each([
  [androidMapURLBuilder('1 Main St'), 'geo://?q=1%20Main%20St'],
  [androidMapURLBuilder('1 Main St', null, 0, 4.8), 'geo://?q=1%20Main%20St'],
  [androidMapURLBuilder('1 Main St', null, 45.1, 4.8), 'geo://?q=@45.1,4.8'],
  [
    androidMapURLBuilder(null, 'A & B', null, null, TransportType.WALKING),
    'google.navigation://?q=A%20%26%20B&mode=w',
  ],
  [iosMapURLBuilder('1 Main St'), 'maps://?q=1%20Main%20St&saddr=1%20Main%20St&dirflg=d'],
  [iosMapURLBuilder(null, null, 0, 4.8), 'maps://?sll=0,4.8&dirflg=d'],
])('builds the map link %s', (url, expected) => {
  expect(url).toBe(expected);
});

test('directions keep each address one stop', () => {
  // The slash in the first address has to become `%2F`, or it would split the address into two
  // stops. The empty point has neither address nor position and is left out, so two stops remain.
  const url = createGoogleMapsDirectionsURL([
    { address: '12/14 Main St?' },
    { latitude: 45.1, longitude: 4.8 },
    {},
  ]);
  // Only the end of the link is matched, so the test doesn't depend on the map service's base
  // address.
  expect(url).toMatch(/\/maps\/dir\/12%2F14%20Main%20St%3F\/45\.1,4\.8$/);
});

// The body in the second row looks like a further parameter. Its "&" and "=" must come out as
// `%26` and `%3D`, so that it stays part of the body.
test.each([
  [['a@b.c'], 'mailto:a@b.c?'],
  [
    ['a@b.c', 'A & B', 'x&bcc=evil@b.c'],
    'mailto:a@b.c?subject=A%20%26%20B&body=x%26bcc%3Devil@b.c',
  ],
] as [[string, string?, string?], string][])('mails to %j', async (mail, url) => {
  await linkingProvider.openMailApp(...mail);
  expect(openLink).toHaveBeenCalledWith(url);
});

// The row in which the opening fails stands last because its rejection stays set on `openLink`:
// clearing the mocks doesn't remove it.
test.each([
  [
    'no application can',
    () => jest.mocked(canOpenLink).mockResolvedValue(false),
    'Unsupported external link',
  ],
  [
    'the phone gives no answer',
    () => jest.mocked(canOpenLink).mockRejectedValue(new Error('x')),
    'Could not open the call app',
  ],
  [
    'the opening fails',
    () => jest.mocked(openLink).mockRejectedValue(new Error('x')),
    'Could not open the call app',
  ],
])('tells the user when %s', async (_, prepare, title) => {
  // Runs after `beforeEach`, so it replaces the default in which every link can be opened.
  prepare();
  await linkingProvider.openCallApp('123');
  expect(showToastMessage).toHaveBeenCalledTimes(1);
  expect(showToastMessage).toHaveBeenCalledWith(expect.objectContaining({ text1: title }));
});
