import { screen, userEvent } from '@testing-library/react-native';
import { renderInApp } from '@yav/core/testing';
import { HrModule } from '@yav/hr';
import { ProjectModule } from '../projectModule';
import { ActiveProjectScreen } from './ActiveProjectScreen';

test('only the server can say that the user has no active project', async () => {
  const answers = [
    () => Promise.reject(new Error('No network')),
    () => ({ status: 0, data: [{ id: 1, activeProject: null }] }),
  ];
  await renderInApp(<ActiveProjectScreen />, {
    modules: [HrModule, ProjectModule],
    server: { 'POST User/1/fetch': () => answers.shift()!() },
  });
  const retry = await screen.findByText('Try again');
  expect(screen.queryByText('No active project')).toBeNull();
  await userEvent.press(retry);
  await screen.findByText('No active project');
});
