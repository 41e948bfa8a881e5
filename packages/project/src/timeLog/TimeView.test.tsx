import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { renderInApp } from '@yav/core/testing';
import { HrModule, updateProject } from '@yav/hr';
import { ProjectModule } from '../projectModule';
import { TimeView } from './TimeView';

const project = { id: 1, fullName: 'Fleet' };
const task = { id: 7, fullName: 'Station' };

test('time is logged once, checked before, and kept until the server has it', async () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 31, 23, 30), advanceTimers: true });
  let answer = () => {};
  const { requests, store } = await renderInApp(
    <TimeView project={project} projectTask={task} headerComponent={null} />,
    {
      modules: [HrModule, ProjectModule],
      state: { appConfig: { mobileSettings: { fieldsToShowOnTimesheet: ['project'] } } },
      server: {
        'POST ws/yav/business/timesheet-line': () =>
          new Promise((resolve, reject) => {
            answer = () =>
              sent().length === 1
                ? reject({ status: 500 })
                : resolve({ codeStatus: 200, object: {} });
          }),
      },
    },
  );
  const sent = () => requests.filter(({ url }) => url.includes('timesheet-line'));
  const press = () => userEvent.press(screen.getByText('Create'));

  await screen.findByText('Create');
  await press();
  await userEvent.press(await screen.findByLabelText('Ok'));
  expect(sent()).toEqual([]);

  const duration = screen.getByLabelText('Duration (hours)');
  await fireEvent.changeText(duration, '0.5');
  await fireEvent(duration, 'blur');
  // What was typed before midnight was spent on that day, whatever comes in afterwards.
  jest.setSystemTime(new Date(2026, 3, 1, 0, 30));
  await act(async () => store.dispatch(updateProject(null)));
  await press();
  await press();
  expect(sent()).toHaveLength(1);
  expect(sent()[0].body).toMatchObject({
    projectId: 1,
    projectTaskId: 7,
    duration: 0.5,
    date: '2026-03-31',
  });
  await act(async () => answer());
  expect(duration.props.value).toBe('0.50');

  await press();
  await waitFor(() => expect(sent()).toHaveLength(2));
  await act(async () => answer());
  await screen.findByDisplayValue('0.00');
  jest.useRealTimers();
});
