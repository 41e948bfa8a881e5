import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { found, renderInApp } from '@yav/core/testing';
import { Text } from '@yav/ui';
import { CrmModule } from '../crmModule';

const LEAD = 'com.zolvec.apps.crm.db.Lead';
const PARTNER = 'com.zolvec.apps.base.db.Partner';

const lead = { id: 3, fullName: 'Robin' };
const client = { id: 5, fullName: 'Cycles Loire' };
const contact = { id: 8, fullName: 'Claire', mainPartner: client };
const MEETING = 2;
const PLANNED = 1;

async function open(params: object, server: object = {}) {
  const app = await renderInApp(<Text>Before</Text>, {
    modules: [CrmModule],
    server: { 'PUT db.Event': () => found({ id: 30 }), ...server },
  });
  await act(async () => app.navigation.navigate('EventFormScreen', params));
  const save = async () => {
    await fireEvent.changeText(await screen.findByLabelText('Subject'), 'Offer');
    await userEvent.press(screen.getByLabelText('Save'));
    return app.requests.filter(({ url }) => /db\.(Event|TourLine)$/.test(url));
  };
  return { ...app, save };
}

test.each([
  [{ lead }, ['Lead'], { eventLead: { id: 3 }, relatedToSelect: LEAD, relatedToSelectId: 3 }],
  [
    { prospect: client },
    ['Partner'],
    { partner: { id: 5 }, relatedToSelect: PARTNER, relatedToSelectId: 5 },
  ],
  [{ client }, ['Partner', 'Contact'], { partner: { id: 5 }, relatedToSelectId: 5 }],
  [
    { contact },
    ['Partner', 'Contact'],
    { partner: { id: 5 }, contactPartner: { id: 8 }, relatedToSelectId: 8 },
  ],
])('a new event is about whom it is created for: %j', async (params, fields, written) => {
  const { save } = await open(params);
  await screen.findByText('Subject');
  expect(['Partner', 'Contact', 'Lead'].filter((field) => screen.queryByText(field))).toEqual(
    fields,
  );
  const [creation] = await save();
  expect(creation.body.data).toMatchObject({
    subject: 'Offer',
    typeSelect: MEETING,
    statusSelect: PLANNED,
    user: { id: 1 },
    ...written,
  });
});

test('an edited event gets nothing that only a new one starts with', async () => {
  const stored = { id: 4, version: 2, subject: 'Call', typeSelect: 1, statusSelect: 1 };
  const { save } = await open(
    { event: stored },
    { 'POST Event/4/fetch': () => found(stored), 'POST db.Event': () => found(stored) },
  );
  const [update] = await save();
  expect(update.body.data).toEqual({ ...stored, subject: 'Offer' });
});

test('an event created for a visit is attached to it, a refused one to nothing', async () => {
  const answers = [{ status: -1, data: { title: 'Error', message: 'No' } }, found({ id: 30 })];
  const { save, requests } = await open(
    { client, tourlineData: { tourLineId: 9, tourLineVersion: 1, tourId: 2 } },
    {
      'PUT db.Event': () => answers.shift(),
      'POST TourLine/9/fetch': () => found({ id: 9, version: 2 }),
    },
  );
  expect(await save()).toHaveLength(1);
  expect(screen.getByLabelText('Subject').props.value).toBe('Offer');
  await save();
  expect(await screen.findByText('Before')).toBeTruthy();
  const getAttachment = () => requests.find(({ url }) => url.endsWith('db.TourLine'))?.body.data;
  // Somebody has validated the visit meanwhile.
  await waitFor(() => expect(getAttachment()).toEqual({ id: 9, version: 2, event: { id: 30 } }));
});
