import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { found, renderInApp } from '@yav/core/testing';
import { HelpDeskModule } from '../helpDeskModule';
import { TicketFormScreen } from './TicketFormScreen';

const ticket = { id: 7, version: 3, subject: 'Brakes', progressSelect: 33 };
const customer = { id: 5, fullName: 'Loire Bikes' };
const contacts = [
  { id: 51, fullName: 'Anna' },
  { id: 52, fullName: 'Bruno' },
];

let answerSlowly = () => {};

const open = (idTicket?: number, stored: object = ticket) =>
  renderInApp(<TicketFormScreen route={{ params: { idTicket } }} />, {
    modules: [HelpDeskModule],
    // Another drawer entry shows this one.
    state: { ticket: { ticket: { id: 9, subject: 'Another ticket' } } },
    server: {
      'POST Ticket/7/fetch': () => found(stored),
      'POST Project/search': () =>
        found({ id: 1, fullName: 'Fleet', clientPartner: customer, contactPartner: contacts[0] }),
      'POST Partner/search': ({ body }) =>
        JSON.stringify(body).includes('isCustomer')
          ? found(customer, { id: 6, fullName: 'Alpes Bikes' }, { id: 8, fullName: 'Slow Bikes' })
          : found({ id: 50, fullName: 'Everybody' }),
      'POST Partner/5/fetch': () => found({ ...customer, contactPartnerSet: contacts }),
      'POST Partner/6/fetch': () =>
        found({ id: 6, contactPartnerSet: [{ id: 61, fullName: 'Zoe' }] }),
      'POST Partner/8/fetch': () =>
        new Promise((resolve) => {
          answerSlowly = () => resolve(found({ id: 8, contactPartnerSet: [contacts[1]] }));
        }),
      'POST Ticket': () => found({ id: 7 }),
      'PUT Ticket': () => found({ id: 10 }),
    },
  });

/** Among the fields with a choice to clear. */
const CONTACT = 2;

const press = (name: string) => userEvent.press(screen.getByLabelText(name));

test('edits the ticket that it was opened for, and leaves what nobody has changed', async () => {
  const { requests, getRoute } = await open(7);
  const subject = await screen.findByLabelText('Subject');
  expect(subject.props.value).toBe('Brakes');
  expect(screen.getByLabelText('Progress').props.value).toBe('30');

  await fireEvent.changeText(subject, 'Brakes and bell');
  await press('Save');
  const update = requests.find(({ url }) => url.endsWith('helpdesk.db.Ticket'));
  expect(update?.body.data).toMatchObject({
    ...ticket,
    subject: 'Brakes and bell',
    duration: 0,
  });
  expect(getRoute()).toEqual({ name: 'TicketDetailsScreen', params: { idTicket: 7 } });
});

test('an emptied project takes its customer out of the stored ticket, too', async () => {
  const { requests } = await open(7, {
    ...ticket,
    project: { id: 1, fullName: 'Fleet' },
    customerPartner: customer,
    contactPartner: contacts[0],
    timerList: [{ id: 3 }],
  });
  await screen.findByDisplayValue('Fleet');
  await userEvent.press(screen.getAllByLabelText('Clear')[0]);
  await press('Save');
  const update = requests.find(({ url }) => url.endsWith('helpdesk.db.Ticket'));
  expect(update?.body.data).toEqual({
    ...ticket,
    duration: 0,
    project: null,
    customerPartner: null,
    contactPartner: null,
  });
});

test('a project brings its customer and contact, and the contacts to choose from', async () => {
  const { requests } = await open();
  await fireEvent.changeText(await screen.findByLabelText('Subject'), 'Bell');
  await fireEvent.changeText(screen.getByPlaceholderText('Project'), 'Fleet');
  await screen.findByDisplayValue('Loire Bikes');
  expect(screen.getByDisplayValue('Anna')).toBeTruthy();
  await userEvent.press(screen.getAllByLabelText('Clear')[CONTACT]);
  await fireEvent(screen.getByPlaceholderText('Customer contact'), 'focus');
  await userEvent.press(await screen.findByText('Bruno'));
  await press('Save');

  const creation = requests.find(({ method }) => method === 'PUT');
  expect(creation?.body.data).toMatchObject({
    customerPartner: { id: 5 },
    contactPartner: { id: 52 },
  });
});

const rest = () => act(() => new Promise((resolve) => setTimeout(resolve, 500)));

async function pickCustomer(name: string) {
  await fireEvent(screen.getAllByPlaceholderText('Customer').at(-1) as object as never, 'focus');
  await userEvent.press((await screen.findAllByText(name)).at(-1) as never);
  await rest();
}

test.each([
  [
    'after a look at the form of another customer',
    async ({ navigation }: Awaited<ReturnType<typeof open>>) => {
      await act(async () => navigation.navigate('TicketFormScreen', { idTicket: 7 }));
      await screen.findByDisplayValue('Brakes');
      await rest();
      await pickCustomer('Alpes Bikes');
      await act(async () => navigation.goBack());
    },
    ['Anna', 'Bruno'],
  ],
  ['for the next ticket, which has no customer yet', () => press('Save'), ['Everybody']],
  [
    'and nobody else while they are read',
    async () => {
      await press('Save');
      await pickCustomer('Slow Bikes');
    },
    [],
  ],
])('offers the contacts of its own customer %s', async (_case, leave, expected) => {
  const app = await open();
  await fireEvent.changeText(await screen.findByLabelText('Subject'), 'Bell');
  await rest();
  await pickCustomer('Loire Bikes');
  await leave(app);
  await rest();
  await fireEvent(screen.getByPlaceholderText('Customer contact'), 'focus');
  await waitFor(() =>
    expect(
      screen.queryAllByText(/^(Anna|Bruno|Zoe|Everybody)$/).map(({ props }) => props.children),
    ).toEqual(expected),
  );
});

test.each(['field', 'list of all contacts'])(
  'a text in the %s chooses nobody, though the customer has one contact only',
  async (place) => {
    await open();
    await rest();
    await pickCustomer('Slow Bikes');
    if (place !== 'field') await userEvent.press(screen.getAllByLabelText('Search')[CONTACT]);
    const getTexts = () => screen.getAllByPlaceholderText('Customer contact');
    await fireEvent.changeText(getTexts().at(-1)!, 'Anna');
    await act(async () => answerSlowly());
    await rest();
    expect(getTexts().at(-1)!.props.value).toBe('Anna');
  },
);
