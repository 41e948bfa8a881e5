import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { renderInApp } from '@yav/core/testing';
import { View } from 'react-native';
import { HrModule } from '../hrModule';

const fields = ['project', 'projectTask', 'manufOrder', 'operationOrder', 'product'];
const line = {
  id: 5,
  version: 2,
  project: { id: 1, fullName: 'Fleet' },
  date: '2026-03-02',
  hoursDuration: 2,
};

type Employee = { timesheetImputationSelect?: number; product?: object };

async function open(timesheetLine?: typeof line, server = {}, employee: Employee = {}) {
  const app = await renderInApp(<View />, {
    modules: [HrModule],
    state: {
      user: { user: { id: 1, code: 'admin', employee } },
      appConfig: {
        mobileSettings: { fieldsToShowOnTimesheet: fields },
        timesheet: { enableActivity: true },
      },
      // Left by another form.
      hr_project: { project: { id: 99 } },
    },
    server,
  });
  await act(() =>
    app.navigation.navigate('TimesheetLineFormScreen', { timesheetId: 3, timesheetLine }),
  );
  return app;
}

const save = () => userEvent.press(screen.getByLabelText('Save'));
const fail = (status: number) => () => Promise.reject({ status });

test('a new line keeps what was typed until the server has it', async () => {
  let isRefused = true;
  const { requests, getRoute } = await open(
    undefined,
    {
      'POST ws/yav/business/timesheet-line': () =>
        isRefused ? fail(500)() : { codeStatus: 200, object: {} },
    },
    { product: { id: 8, fullName: 'Design' } },
  );
  const duration = await screen.findByLabelText('Duration (hours)');
  await fireEvent.changeText(duration, '1.5');
  await fireEvent(duration, 'blur');
  await fireEvent.changeText(screen.getByLabelText('Comments'), 'In the lift');
  await save();
  expect(screen.getByLabelText('Comments').props.value).toBe('In the lift');

  isRefused = false;
  await save();
  const sent = requests.filter(({ url }) => url.includes('timesheet-line'));
  expect(sent.map(({ url }) => url)).toEqual(Array(2).fill('ws/yav/business/timesheet-line'));
  expect(sent[1].body).toMatchObject({
    timesheetId: 3,
    duration: 1.5,
    productId: 8,
    comments: 'In the lift',
  });
  expect(getRoute().name).toBe('TestedScreen');
});

test('a server without projects takes the change by its plain service', async () => {
  const { requests } = await open(line, {
    'PUT ws/yav/business/timesheet-line/update/5': fail(404),
  });
  await fireEvent.changeText(await screen.findByLabelText('Comments'), 'Late');
  await save();
  const update = requests.find(({ url }) => url === 'ws/yav/timesheet-line/update/5');
  expect(update?.body).toMatchObject({ version: 2, projectId: 1, duration: 2 });
});

test('what was emptied is told, since the server keeps what is absent', async () => {
  const { requests } = await open(line);
  await screen.findByPlaceholderText('Project');
  await userEvent.press(screen.getAllByLabelText('Clear')[0]);
  await save();
  const update = requests.find(({ url }) => url.includes('timesheet-line/update/5'));
  expect(update?.body).toMatchObject({ projectId: null, projectTaskId: null, comments: null });
});

test("offers the tasks of the line's own project", async () => {
  const { requests } = await open(line);
  await screen.findByPlaceholderText('Task');
  const searches = requests.filter(({ url }) => url.includes('ProjectTask/search'));
  expect(JSON.stringify(searches.at(-1)?.body)).toContain(
    '{"fieldName":"project.id","operator":"=","value":1}',
  );
});

test.each([
  [1, ['Project', 'Activity']],
  [2, ['Manufacturing order', 'Operation order', 'Activity']],
  [undefined, ['Project', 'Manufacturing order', 'Operation order', 'Activity']],
])('an employee who imputes on %s fills in %s', async (timesheetImputationSelect, shown) => {
  await open(undefined, {}, { timesheetImputationSelect });
  await screen.findByLabelText('Comments');
  const titles = ['Project', 'Task', 'Manufacturing order', 'Operation order', 'Activity'];
  expect(titles.filter((title) => screen.queryByPlaceholderText(title))).toEqual(shown);
});
