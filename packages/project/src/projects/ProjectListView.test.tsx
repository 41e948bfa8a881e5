import { act, screen, waitFor } from '@testing-library/react-native';
import { found, renderInApp } from '@yav/core/testing';
import { HrModule } from '@yav/hr';
import { StyleSheet, View } from 'react-native';
import { ProjectModule } from '../projectModule';
import { TaskCard } from '../tasks/TaskCard';
import { ProjectCard } from './ProjectCard';
import { ProjectSimpleCard } from './ProjectSimpleCard';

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

test.each([
  ['project', ProjectCard, 'projectStatus'],
  ["task's project", ProjectSimpleCard, 'projectStatus'],
  ['task', TaskCard, 'status'],
])('the card of a %s has an edge only with a status', async (_, Card, field) => {
  const cards = [null, { id: 3 }].map((status) => (
    <Card key={status?.id ?? 0} name="Hall" onPress={() => {}} {...{ [field]: status }} />
  ));
  await renderInApp(<View>{cards}</View>, { modules: [HrModule, ProjectModule] });
  const edges = screen
    .getAllByRole('link')
    .map(({ props }) => StyleSheet.flatten(props.style).borderLeftWidth);
  expect(edges).toEqual([undefined, 7]);
});
