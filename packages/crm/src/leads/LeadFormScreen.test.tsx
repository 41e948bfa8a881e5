import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { found, renderInApp } from '@yav/core/testing';
import { CrmModule } from '../crmModule';
import { LeadFormScreen } from './LeadFormScreen';

const refused = { status: -1, data: { title: 'Error', message: 'Not now' } };

test('a new lead is linked to its address, which a second try does not create again', async () => {
  const answers = [refused, found({ id: 20 })];
  const { requests, getRoute } = await renderInApp(
    <LeadFormScreen route={{ params: undefined }} />,
    {
      modules: [CrmModule],
      server: {
        'POST EmailAddress': () => found({ id: 77, version: 0 }),
        'PUT db.Lead': () => answers.shift(),
      },
    },
  );
  await fireEvent.changeText(await screen.findByLabelText('Name'), 'Zeller');
  await fireEvent.changeText(screen.getByLabelText('Mail address'), 'ann@zeller.example');
  await userEvent.press(screen.getByLabelText('Save'));
  expect(screen.getByLabelText('Name').props.value).toBe('Zeller');
  await userEvent.press(screen.getByLabelText('Save'));

  const writes = requests.filter(({ body, url }) => body && /db\.(EmailAddress|Lead)$/.test(url));
  const lead = {
    name: 'Zeller',
    leadScoringSelect: 0,
    isDoNotSendEmail: true,
    isDoNotCall: false,
    user: { id: 1 },
    emailAddress: { id: 77 },
  };
  expect(writes.map(({ body }) => body.data)).toEqual([
    { address: 'ann@zeller.example' },
    lead,
    lead,
  ]);
  expect(getRoute().name).toBe('LeadListScreen');
});
