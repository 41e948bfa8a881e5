import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { found, renderInApp } from '@yav/core/testing';
import { InterventionModule } from '../interventionModule';
import { EquipmentView } from './EquipmentView';

const PACKAGE = 'com.zolvec.apps.intervention.db.';
const ALL = { canRead: true, canWrite: true, canCreate: true, canRemove: true };
const intervention = {
  id: 4,
  version: 2,
  deliveredPartner: { id: 5, fullName: 'La Rochelle' },
  equipmentSet: [{ id: 17 }, { id: 18 }],
};
const refused = () => ({ status: -1, data: { title: 'Error', message: 'Locked' } });
const dock = { id: 17, version: 3, sequence: 'EQ17', name: 'Dock', typeSelect: 'equipment' };

const open = ({ mayWrite = true, server = {} } = {}) =>
  renderInApp(<EquipmentView intervention={intervention} />, {
    modules: [InterventionModule],
    state: {
      // What another menu has opened last.
      intervention_intervention: { intervention: { id: 9, deliveredPartner: { id: 6 } } },
      user: { user: { id: 1, code: 'tom' } },
      permission: {
        userId: 1,
        modelsPermissions: {
          [`${PACKAGE}Equipment`]: ALL,
          [`${PACKAGE}Intervention`]: { ...ALL, canWrite: mayWrite },
        },
        fieldsPermissions: {},
      },
    },
    server: {
      'POST Equipment/search': () => found(dock),
      'POST db.Equipment': () => found({ id: 17 }),
      ...server,
    },
  });

const press = (name: string | RegExp) => userEvent.press(screen.getByLabelText(name));

test.each([
  ['is archived', {}, 1],
  ['cannot be archived', { server: { 'POST db.Equipment': refused } }, 0],
  ['is archived by a reader of interventions', { mayWrite: false }, 0],
])('equipment that %s leaves the intervention only if it has to', async (_, rights, unlinked) => {
  const server = { 'POST Equipment/search': () => found(dock), ...(rights as any).server };
  const { requests } = await open({ ...rights, server });
  await screen.findByText('EQ17');
  await press('See actions');
  const searches = () => requests.filter(({ url }) => url.endsWith('Equipment/search')).length;
  const before = searches();
  await press('Archive');

  const unlinks = requests.filter(({ url }) => url.includes('remove-equipment/4'));
  expect(unlinks).toHaveLength(unlinked);
  for (const { body } of unlinks) expect(body).toEqual({ equipmentId: 17, version: 2 });
  expect(searches()).toBeGreaterThan(before);
});

test.each([
  [true, ['Create an equipment', 'Link an equipment'], ['Create an equipment']],
  [false, [], ['Create an equipment']],
])(
  'with the right to write interventions %s, each mode offers its own',
  async (mayWrite, ...modes) => {
    await open({ mayWrite });
    await screen.findByText('EQ17');
    const offered = () =>
      ['Create an equipment', 'Link an equipment'].filter((text) => screen.queryByText(text));
    expect(offered()).toEqual(modes[0]);
    await userEvent.press(screen.getByText('Customer'));
    expect(offered()).toEqual(modes[1]);
  },
);

test('new equipment belongs to the customer of the intervention that it is created from', async () => {
  await open();
  await userEvent.press(await screen.findByText('Create an equipment'));
  await screen.findByDisplayValue('La Rochelle');
});

test('so does what is created after a copy', async () => {
  const partner = { id: 5, fullName: 'La Rochelle' };
  const copy = () => found({ ...dock, id: 38, name: 'Copy', partner });
  await open({
    server: {
      'POST Equipment/search': () => found({ ...dock, partner }),
      'GET Equipment/17/copy': copy,
      'POST Equipment/38/fetch': copy,
      'POST db.Equipment': copy,
    },
  });
  await screen.findByText('EQ17');
  await press('See actions');
  await press('Duplicate');
  await screen.findByDisplayValue('Copy');
  await press('Create');
  await waitFor(() => expect(screen.queryByDisplayValue('Copy')).toBeNull());
  expect(screen.getByDisplayValue('La Rochelle')).toBeOnTheScreen();
});

test('a chosen link stays until the server has it', async () => {
  let answer: () => object = refused;
  const { requests } = await open({ server: { 'PUT add-equipment': () => answer() } });
  await userEvent.press(await screen.findByText('Link an equipment'));
  await fireEvent.changeText(screen.getByPlaceholderText('Equipment'), 'Doc');
  await screen.findByDisplayValue('Dock');
  await userEvent.press(screen.getByText('Add'));
  expect(screen.getByDisplayValue('Dock')).toBeTruthy();

  answer = () => ({ status: 0 });
  await userEvent.press(screen.getByText('Add'));
  expect(screen.queryByDisplayValue('Dock')).toBeNull();
  const links = requests.filter(({ url }) => url.includes('add-equipment/4'));
  expect(links.map(({ body }) => body.equipmentId)).toEqual([17, 17]);
});
