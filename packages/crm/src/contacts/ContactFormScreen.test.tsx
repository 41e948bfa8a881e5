import { screen, userEvent } from '@testing-library/react-native';
import { found, renderInApp } from '@yav/core/testing';
import { CrmModule } from '../crmModule';
import { ContactFormScreen } from './ContactFormScreen';

test('a contact is saved with the id of its client, and the client left as it is', async () => {
  const mainPartner = { id: 5, version: 2, fullName: 'Cycles Loire', fixedPhone: '02' };
  const { requests } = await renderInApp(
    <ContactFormScreen route={{ params: { idContact: 8 } }} />,
    {
      modules: [CrmModule],
      server: {
        'POST Partner/8/fetch': () => found({ id: 8, version: 1, name: 'Aubert', mainPartner }),
        'POST db.Partner': () => found({ id: 8 }),
      },
    },
  );
  await userEvent.press(await screen.findByLabelText('Save'));
  const write = requests.find(({ url }) => url.endsWith('db.Partner'));
  expect(write?.body.data.mainPartner).toEqual({ id: 5 });
});
