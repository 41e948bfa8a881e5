import { fireEvent, screen } from '@testing-library/react-native';
import { renderInApp } from '@yav/core/testing';
import { CrmModule } from '../crmModule';
import { ContactSearchBar } from './ContactSearchBar';

const [CLIENT, LOOKED_AT_LAST] = [4, 9];

test.each([
  ['the client of its form', { partner: { id: CLIENT } }, CLIENT],
  ['everybody in a form without a client', {}, undefined],
  ['the client looked at last, outside of a form', undefined, LOOKED_AT_LAST],
])('offers the contacts of %s', async (_, objectState, partnerId) => {
  const { requests } = await renderInApp(<ContactSearchBar objectState={objectState} />, {
    modules: [CrmModule],
    state: { partner: { partner: { id: LOOKED_AT_LAST } } },
    server: { 'POST Partner/search': () => ({ status: 0, data: [] }) },
  });
  await fireEvent(screen.getByPlaceholderText('Contacts'), 'focus');
  const asked = JSON.stringify(requests.find(({ url }) => url.endsWith('Partner/search'))?.body);
  const condition = asked.match(/"mainPartner\.id","operator":"=","value":(\d+)/);
  expect(condition?.[1]).toBe(partnerId && String(partnerId));
});
