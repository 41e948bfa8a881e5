import { fireEvent, screen } from '@testing-library/react-native';
import { found, renderInApp } from '../testing';
import { CustomSearchBar } from './CustomSearchBar';
import type { StudioField } from './StudioField';

const PARCEL: StudioField = { name: 'parcel', type: 'many-to-one', targetModel: 'db.Parcel' };

test('goes on offering what it has found when the same search fails', async () => {
  let isOffline = false;
  await renderInApp(<CustomSearchBar title="Parcel" item={PARCEL} onChange={() => {}} />, {
    server: {
      'POST db.Parcel/search': () => {
        if (isOffline) throw new Error('Network');
        return found({ id: 1, name: 'Box' });
      },
    },
  });
  await fireEvent.press(screen.getByLabelText('Search'));
  await screen.findByText('Box');
  await fireEvent.press(screen.getByLabelText('Cancel'));

  isOffline = true;
  await fireEvent.press(screen.getByLabelText('Search'));
  await screen.findByText('Try again');
  expect(screen.getByText('Box')).toBeTruthy();
});
