/*
 * Renders the details screen of tour 5 over a store that still holds tour 4, against a fake server
 * with three visits: one validated, one planned, and one planned without an address. The tests
 * check that nothing of the former tour shows, that the directions cover just the visits left, and
 * that two presses validate a visit once.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import { linkingProvider } from '@yav/core';
import { found, renderInApp } from '@yav/core/testing';
import { CrmModule } from '../crmModule';
import { TourDetailsScreen } from './TourDetailsScreen';

const visit = (id: number, isValidated: boolean, address: string | null) => ({
  id,
  version: 1,
  isValidated,
  partner: { id, fullName: `Partner ${id}` },
  address: address && { id, fullName: address },
});

/**
 * `server` comes last in the routes, so a test can add to them or replace them. The `lines` are
 * returned because the search reads the same objects: a change to one shows in the next answer.
 */
async function open(server: object = {}) {
  const lines = [visit(1, true, 'Quay 1'), visit(2, false, 'Quay 2'), visit(3, false, null)];
  const app = await renderInApp(<TourDetailsScreen route={{ params: { tourId: 5 } }} />, {
    modules: [CrmModule],
    // Of the tour that was open before.
    state: {
      tour: { tour: { id: 4, name: 'England' }, tourList: [{ id: 4 }, { id: 5 }] },
      tourLine: { tourLineList: [visit(9, false, 'Strand')], listOwners: { tourLineList: 4 } },
    },
    server: {
      'POST Tour/5/fetch': () => found({ id: 5, name: 'The coast' }),
      'POST TourLine/search': ({ body }: { body: any }) => {
        // Stands in for the server's filter: criteria that mention `false` anywhere leave out the
        // validated visits, others get all three.
        const conditions = JSON.stringify(body.data.criteria);
        return found(...lines.filter((line) => !/false/.test(conditions) || !line.isValidated));
      },
      ...server,
    },
  });
  await screen.findByText('Partner 2');
  return { ...app, lines };
}

/**
 * The index counts only the cards that have this button. The validated visit 1 has none, so 0 is
 * visit 2 and 1 is visit 3.
 */
const unfold = async (index: number) =>
  userEvent.press(screen.getAllByLabelText('See actions')[index]);

test('shows the visits of its own tour, and leads through those that are left', async () => {
  const openDirections = jest.spyOn(linkingProvider, 'openGoogleMapsDirections');
  openDirections.mockResolvedValue();
  const { store } = await open();
  expect(store.getState().tour.tourList).toMatchObject([{ id: 5 }, { id: 4 }]);
  expect(screen.queryByText('Partner 9')).toBeNull();
  expect(screen.getByText('3 scheduled visits')).toBeTruthy();

  await userEvent.press(screen.getByLabelText('Directions'));
  // Visit 1 is made already and left out; visit 3 has no address but is still passed on.
  expect(openDirections).toHaveBeenCalledWith([{ address: 'Quay 2' }, { address: undefined }]);
  await unfold(1);
  expect(screen.getByRole('button', { name: 'Open map', disabled: true })).toBeTruthy();
});

test('a visit is validated once, then shown as the server has it', async () => {
  let answer = (_: unknown) => {};
  const { requests, lines } = await open({
    'PUT tour-line/validate/2': () =>
      new Promise((resolve) => {
        // Held open so that the second press falls while the first is being saved.
        answer = resolve;
      }),
  });
  await unfold(0);
  const validate = () => screen.getByLabelText('Validate tour step');
  await userEvent.press(validate());
  await userEvent.press(validate());
  // Changed before the answer, so that reading the visits again finds visit 2 validated.
  lines[1].isValidated = true;
  await act(async () => answer({ codeStatus: 200 }));

  expect(requests.filter(({ method }) => method === 'PUT')).toHaveLength(1);
  expect(screen.queryByLabelText('Validate tour step')).toBeNull();
  expect(screen.getAllByLabelText('See actions')).toHaveLength(1);
});
