import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { found, renderInApp } from '@yav/core/testing';
import { CrmModule } from '../crmModule';
import { ClientFormScreen } from './ClientFormScreen';

const refused = { status: -1, data: { title: 'Error', message: 'Not now' } };
const stored = { id: 77, $version: 4, address: 'old@loire.example' };

const open = (emailAddress: object | null, server: object = {}) =>
  renderInApp(<ClientFormScreen route={{ params: { idClient: 7 } }} />, {
    modules: [CrmModule],
    // Another drawer entry shows this one.
    state: { client: { client: { id: 9, name: 'Another client' } } },
    server: {
      'POST Partner/7/fetch': () => found({ id: 7, version: 3, name: 'Loire', emailAddress }),
      'POST EmailAddress': () => found({ id: 77, version: 5 }),
      'POST Partner': () => found({ id: 7 }),
      ...server,
    },
  });

const type = async (name: string, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(name), text);
const save = () => userEvent.press(screen.getByLabelText('Save'));

/** What was written, in its order. */
const getWrites = ({ requests }: Awaited<ReturnType<typeof open>>) =>
  requests
    .filter(({ url, method }) => method === 'POST' && /db\.(EmailAddress|Partner)$/.test(url))
    .map(({ url, body }) => [url.split('.').pop(), body.data]);

test.each([
  [
    'a new address is linked',
    null,
    'new@loire.example',
    { address: 'new@loire.example' },
    { emailAddress: { id: 77 } },
  ],
  [
    'a stored address is changed in its record',
    stored,
    'new@loire.example',
    { id: 77, version: 4, address: 'new@loire.example' },
    { emailAddress: { id: 77 } },
  ],
  ['an address that nobody touched is not written', stored, null, null, {}],
  ['a cleared address is taken from the client', stored, '', null, { emailAddress: null }],
  ['without an address only the client is saved', null, null, null, {}],
])('%s', async (_, emailAddress, typed, written, link) => {
  const app = await open(emailAddress);
  await type('Name', 'Loire Bikes');
  if (typed !== null) await type('Mail address', typed);
  await save();

  const client = { id: 7, version: 3, name: 'Loire Bikes', ...link };
  expect(getWrites(app)).toMatchObject([
    ...(written ? [['EmailAddress', written]] : []),
    ['Partner', client],
  ]);
  expect(app.getRoute()).toEqual({ name: 'ClientDetailsScreen', params: { idClient: 7 } });
});

test('a refused address keeps the client from being saved, and all that was typed', async () => {
  const answers = [refused, found({ id: 77, version: 5 })];
  const app = await open(stored, { 'POST EmailAddress': () => answers.shift() });
  await type('Name', 'Loire Bikes');
  await type('Mail address', 'new@loire.example');
  await save();
  expect(getWrites(app)).toHaveLength(1);
  expect(screen.getByLabelText('Name').props.value).toBe('Loire Bikes');

  await save();
  expect(getWrites(app)).toHaveLength(3);
  expect(app.getRoute()?.name).toBe('ClientDetailsScreen');
});

test('after a refused client the next try goes on with the address that was saved', async () => {
  const answers = [refused, found({ id: 7 })];
  const app = await open(null, { 'POST Partner': () => answers.shift() });
  await type('Mail address', 'new@loire.example');
  await save();
  await save();
  expect(getWrites(app).map(([model]) => model)).toEqual(['EmailAddress', 'Partner', 'Partner']);
  expect(getWrites(app)[2]).toMatchObject(['Partner', { emailAddress: { id: 77 } }]);
  expect(app.requests.some(({ url }) => url.includes('undefined'))).toBe(false);
});

test('a client that somebody else has changed is saved at the second try', async () => {
  let version = 3;
  const app = await open(null, {
    'POST Partner/7/fetch': () => found({ id: 7, version, name: 'Loire' }),
    'POST Partner': ({ body }: { body: any }) =>
      body.data.version === version ? found({ id: 7 }) : refused,
  });
  await type('Name', 'Loire Bikes');
  version = 4;
  await save();
  expect(screen.getByLabelText('Name').props.value).toBe('Loire Bikes');
  await save();
  expect(getWrites(app)[1]).toMatchObject(['Partner', { version: 4, name: 'Loire Bikes' }]);
  expect(app.getRoute()?.name).toBe('ClientDetailsScreen');
});
