import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { found, renderInApp } from '@yav/core/testing';
import { InterventionModule } from '../interventionModule';
import { NoteView } from './NoteView';

test('a list of one type of notes shows that type only once one of them is deleted', async () => {
  const { requests } = await renderInApp(
    <NoteView intervention={{ id: 4, version: 2, deliveredPartner: { id: 5 } }} />,
    {
      modules: [InterventionModule],
      server: {
        'POST InterventionNoteType/search': () => found({ id: 2, name: 'Access' }),
        'POST InterventionNote/search': () =>
          found({ id: 1, description: 'Ring twice', partner: { id: 5 } }),
        'DELETE InterventionNote/1': () => ({ status: 0 }),
      },
    },
  );
  const searches = () => requests.filter(({ url }) => url.endsWith('InterventionNote/search'));
  await userEvent.press(screen.getByLabelText('Type'));
  await userEvent.press(await screen.findByText('Access'));
  await waitFor(() => expect(searches()).toHaveLength(2));
  await userEvent.press(await screen.findByLabelText('Delete'));

  await waitFor(() => expect(searches()).toHaveLength(3));
  const [, before, after] = searches();
  expect(after.body).toEqual(before.body);
});
