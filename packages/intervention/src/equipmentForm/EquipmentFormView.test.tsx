/*
 * Runs the equipment form inside the app against a simulated server and checks what it sends and
 * shows. The cases cover completing a copy with and without an intervention, refused writes,
 * starting a further record after a copy, and the family that only equipment needs. Each case
 * opens the form through one helper and then reads either the recorded requests or the screen.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { found, renderInApp } from '@yav/core/testing';
import { Text } from '@yav/ui';
import { InterventionModule } from '../interventionModule';

/**
 * Has an id and version 0, as a copy does that the server has stored but nobody has changed yet.
 */
const copy = {
  id: 38,
  version: 0,
  name: 'Dock',
  typeSelect: 'equipment',
  partner: { id: 5, fullName: 'La Rochelle' },
  equipmentFamily: { id: 2, name: 'Stations' },
};
/**
 * A reply that arrives but carries status -1, so the refusal lies in the body and not in a failed
 * request.
 */
const refused = () => ({ status: -1, data: { title: 'Error', message: 'Locked' } });

/**
 * Opens the form over another screen. The state starts with equipment 9 and intervention 4, so a
 * form that showed leftovers would not find Dock. Replies given by a test are spread last and
 * replace the default ones.
 */
async function open(params: object, { record = copy as object, server = {} } = {}) {
  const app = await renderInApp(<Text>The list</Text>, {
    modules: [InterventionModule],
    state: {
      // What another screen has left.
      intervention_equipment: { equipment: { id: 9, name: 'Another one' } },
      intervention_intervention: { intervention: { id: 4, deliveredPartner: { id: 6 } } },
    },
    server: {
      'POST Equipment/38/fetch': () => found(record),
      'POST Equipment/search': () => found(),
      'POST db.Equipment': () => found(record),
      ...server,
    },
  });
  await act(() => app.navigation.navigate('EquipmentFormView', params));
  return app;
}

const press = (name: string) => userEvent.press(screen.getByLabelText(name));

// Version 0 is the edge case: it must still lead to one link, whereas false must lead to none.
test.each([
  ['linked to its intervention, even one never changed', 0, 1],
  ['linked to none outside an intervention', false, 0],
] as const)('a copy is saved as a new record: %s', async (_, interventionVersion, links) => {
  const interventionId = interventionVersion === false ? false : 7;
  const params = { idEquipment: 38, isCreation: true, interventionId, interventionVersion };
  const { requests, getRoute } = await open(params);
  await screen.findByDisplayValue('Dock');
  expect(screen.getByDisplayValue('La Rochelle')).toBeTruthy();
  await press('Save');
  // The route is the first screen again, so a successful save has closed the form.
  expect(getRoute().name).toBe('TestedScreen');

  const saved = requests.filter(({ url }) => url.endsWith('db.Equipment'));
  // Exactly one save goes out, and it keeps id 38: the copy is completed and no second record is
  // made.
  expect(saved.map(({ body }) => body.data.id)).toEqual([38]);
  const linked = requests.filter(({ url }) => url.includes('add-equipment/7'));
  // With links at 1 this expects one body holding version 0; with links at 0 it expects an empty
  // array.
  expect(linked.map(({ body }) => body)).toEqual(
    Array(links).fill({ equipmentId: 38, version: interventionVersion }),
  );
  // A search with limit 0 is the count of the client's equipment, which follows a creation even
  // when nothing is linked.
  expect(requests.some(({ body }) => body?.limit === 0)).toBe(true);
});

test('what the server refuses stays open, a deletion too', async () => {
  const { requests } = await open(
    { idEquipment: 38, isCreation: true },
    { server: { 'DELETE Equipment/38': refused, 'POST db.Equipment': refused } },
  );
  const name = await screen.findByLabelText('Designation');
  await userEvent.type(name, ' 4');
  await press('Save');
  // Cancel is the title of the delete action, which the form offers only during a creation.
  await userEvent.press(screen.getByText('Cancel'));
  expect(requests.some(({ method }) => method === 'DELETE')).toBe(true);
  // The typed text is still there after both refusals, so neither closed the form nor reset it.
  expect(screen.getByDisplayValue('Dock 4')).toBeTruthy();
});

test('a further record in the place of a copy offers no way to delete that copy', async () => {
  await open({ idEquipment: 38, isCreation: true });
  await screen.findByText('Cancel');
  // Create empties the form while the route still says isCreation, so hiding Cancel has to depend
  // on the record having no id.
  await press('Create');
  await waitFor(() => expect(screen.queryByDisplayValue('Dock')).toBeNull());
  expect(screen.queryByText('Cancel')).toBeNull();
});

// Both cases lack a family. For equipment the field is shown and required, so no save goes out;
// for a place it is hidden and must not block the one save.
test.each([
  ['equipment needs a family', 'equipment', true, 0],
  ['a place has none', 'place', false, 1],
])('%s', async (_, typeSelect, isShown, saves) => {
  const record = { ...copy, typeSelect, equipmentFamily: null };
  const { requests } = await open({ idEquipment: 38 }, { record });
  await screen.findByDisplayValue('Dock');
  expect(screen.queryByText('Equipment family') !== null).toBe(isShown);
  await press('Save');
  expect(requests.filter(({ url }) => url.endsWith('db.Equipment'))).toHaveLength(saves);
});
