import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { renderInApp } from '@yav/core/testing';
import { View } from 'react-native';
import { StatusManagement } from '../models/selections';
import { ProjectModule } from '../projectModule';

const found = (...data: object[]) => ({ status: 0, data, total: data.length });
const [open, done] = [
  { id: 1, name: 'Open', defaultProgress: 0 },
  { id: 5, name: 'Done', defaultProgress: 100 },
];
const [development, purchase] = [
  { id: 1, name: 'Development', projectTaskStatusSet: [open, done] },
  { id: 2, name: 'Purchase', projectTaskStatusSet: [done] },
];
const project = {
  id: 2,
  name: 'Fleet',
  fullName: 'Fleet',
  taskStatusManagementSelect: StatusManagement.ManageByProject,
  projectTaskStatusSet: [open, done],
  projectTaskCategorySet: [development, purchase],
  isShowTaskCategory: true,
  isShowProgress: true,
  isShowPriority: false,
};
const task = {
  id: 7,
  version: 3,
  name: 'Brakes',
  project,
  status: open,
  projectTaskCategory: development,
  assignedTo: { id: 1, fullName: 'Alice' },
  progress: 40,
};

type Situation = { project?: object; isAutomatic?: boolean; server?: object };

async function openForm(params: object, { project: changes, isAutomatic, server }: Situation = {}) {
  const app = await renderInApp(<View />, {
    modules: [ProjectModule],
    state: {
      appConfig: { project: { selectAutoProgressOnProjectTask: isAutomatic } },
      // Another drawer entry shows these.
      project_projectTask: { projectTask: { id: 9, name: 'Another task' } },
      project_project: { project: { id: 99 }, projectForm: { id: 99, isShowPriority: true } },
    },
    server: {
      'POST Project/2/fetch': () => found({ ...project, ...changes }),
      'POST ProjectTask/7/fetch': () => found(task),
      'POST ProjectTaskCategory/search': () => found(development, purchase),
      'POST TaskStatus/search': () => found(open, done),
      'POST auth.db.User/search': () => found(task.assignedTo),
      'POST db.ProjectTask/search': () => found(task),
      'POST db.ProjectTask': () => found({ id: 7 }),
      ...server,
    },
  });
  await act(() => app.navigation.navigate('TaskFormScreen', params));
  return app;
}

type Requests = Awaited<ReturnType<typeof openForm>>['requests'];

const writes = (requests: Requests) =>
  requests.filter(({ url }) => /db\.ProjectTask\/?$/.test(url)).map(({ body }) => body.data);

const press = (name: string) => userEvent.press(screen.getByLabelText(name));

/** Among the fields with a choice to clear. */
const [CATEGORY, STATUS] = [1, 2];
const clear = (field: number) => userEvent.press(screen.getAllByLabelText('Clear')[field]);

async function choose(field: string, name: string) {
  await fireEvent(await screen.findByPlaceholderText(field), 'focus');
  await userEvent.press(await screen.findByText(name));
}

test('a new task is kept until the server has it, and needs no priority where none is shown', async () => {
  let isRefused = true;
  const { requests, getRoute } = await openForm(
    { isCreation: true, project },
    {
      server: {
        'POST db.ProjectTask': (request: { url: string }) => {
          if (request.url.includes('search')) return found(task);
          return isRefused ? Promise.reject({ status: 500 }) : found({ id: 10 });
        },
      },
    },
  );
  await fireEvent.changeText(await screen.findByLabelText('Subject'), 'Bell');
  await choose('Parent task', 'Brakes');
  const searches = requests.filter(({ url }) => url.includes('ProjectTask/search'));
  expect(JSON.stringify(searches)).not.toContain('"!="');
  await choose('Assigned to', 'Alice');
  await press('Save');
  expect(screen.getByLabelText('Subject').props.value).toBe('Bell');

  isRefused = false;
  await press('Save');
  const sent = writes(requests);
  expect(sent).toHaveLength(2);
  expect(sent[1]).toMatchObject({
    name: 'Bell',
    project: { id: 2 },
    parentTask: { id: 7 },
    progress: 0,
    typeSelect: 'task',
  });
  expect(getRoute().name).toBe('TestedScreen');
});

test.each([
  ['keeps', 'the status', StatusManagement.ManageByProject, open],
  ['empties', 'the status', StatusManagement.ManageByCategory, null],
])('a category %s %s where statuses are managed by %s', async (_, __, mode, status) => {
  const { requests } = await openForm(
    { projecTaskId: 7 },
    { project: { taskStatusManagementSelect: mode } },
  );
  await screen.findByDisplayValue('Development');
  await clear(CATEGORY);
  await choose('Category', 'Purchase');
  await press('Save');
  expect(writes(requests)[0]).toMatchObject({ id: 7, version: 3, projectTaskCategory: purchase });
  expect(writes(requests)[0].status).toEqual(status);
});

test.each([
  ['follows', true, 100],
  ['keeps to itself without', false, 40],
])('the progress %s the status', async (_, isAutomatic, progress) => {
  const { requests } = await openForm({ projecTaskId: 7 }, { isAutomatic });
  await screen.findByDisplayValue('Open');
  await clear(STATUS);
  await choose('Status', 'Done');
  await press('Save');
  expect(writes(requests)[0]).toMatchObject({ status: done, progress });
});
