import { act, screen, waitFor } from '@testing-library/react-native';
import { found, renderInApp } from '@yav/core/testing';
import { HrModule } from '@yav/hr';
import { View } from 'react-native';
import { ProjectModule } from '../projectModule';

test('projects never stand among business projects, also while the server thinks', async () => {
  let answer: () => unknown = () => found({ id: 1, name: 'Move to the new hall' });
  const { navigation } = await renderInApp(<View />, {
    modules: [HrModule, ProjectModule],
    server: { 'POST db.Project/search': () => answer() },
  });
  await act(() => navigation.navigate('ProjectScreen'));
  await screen.findByText('Move to the new hall');
  answer = () => new Promise(() => {});
  await act(() => navigation.navigate('BuisnessProjectScreen'));
  await waitFor(() => expect(screen.queryByText('Move to the new hall')).toBeNull());
});
