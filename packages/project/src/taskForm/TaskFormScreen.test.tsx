/*
 * Tests the task form through the whole app, against a server made of fixed answers. Each test
 * opens the form by navigation, works on it as a user would and then looks at the requests that
 * were sent. The store starts with a project and a task of another drawer entry, so a form that
 * took those for its own would fail.
 */
import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { found, renderInApp } from '@yav/core/testing';
import { HrModule } from '@yav/hr';
import { View } from 'react-native';
import { StatusManagement } from '../models/selections';
import { ProjectModule } from '../projectModule';

/**
 * Statuses are managed by the project here unless a test says otherwise through ofProject. The
 * sets hold the ids that the pickers may offer.
 */
const project = {
  id: 1,
  name: 'Fleet',
  taskStatusManagementSelect: StatusManagement.ManageByProject,
  projectTaskStatusSet: [{ id: 5 }],
  projectTaskPrioritySet: [{ id: 3 }],
  projectTaskCategorySet: [{ id: 2 }],
  isShowTaskCategory: true,
  isShowPriority: true,
  isShowProgress: true,
};
/**
 * Has neither category nor parent task, which matters to clear. Its progress of 30 differs from
 * the 100 that the status Done brings, so the two can be told apart.
 */
const task = {
  id: 7,
  version: 2,
  name: 'Station',
  project: { id: 1, name: 'Fleet' },
  status: { id: 4, name: 'New' },
  priority: { id: 3, name: 'High' },
  assignedTo: { id: 1, fullName: 'Alice' },
  progress: 30,
};
/**
 * Each search gives one record, so typing its name is enough to choose it.
 */
const server = {
  'POST ProjectTask/7/fetch': () => found(task),
  'POST Project/1/fetch': () => found(project),
  'POST TaskStatus/search': () => found({ id: 5, name: 'Done', defaultProgress: 100 }),
  'POST ProjectTaskCategory/search': () => found({ id: 2, name: 'Purchase' }),
  'POST User/search': () => found({ id: 1, fullName: 'Alice' }),
  'POST db.ProjectTask': () => found({ id: 7 }),
};

type Options = { ofProject?: object; config?: object; answers?: object };

/**
 * Later entries win: ofProject is merged into the project's answer, and answers can replace any of
 * them.
 */
async function open(params: object, { ofProject, config = {}, answers }: Options = {}) {
  const app = await renderInApp(<View />, {
    modules: [HrModule, ProjectModule],
    state: {
      appConfig: { project: config },
      // Another drawer entry works on these.
      project_project: { projectForm: { id: 99, isShowPriority: false } },
      project_projectTask: { projectTask: { id: 98, name: 'Another' } },
    },
    server: {
      ...server,
      'POST Project/1/fetch': () => found({ ...project, ...ofProject }),
      ...answers,
    },
  });
  await act(() => app.navigation.navigate('TaskFormScreen', params));
  // Progress is hidden until the project has been read, as its flag comes from there. Waiting for
  // it means that the rules of the project hold before a test goes on.
  await screen.findByLabelText('Progress');
  return app;
}

/**
 * The end of the pattern keeps fetches and searches out. Refused saves are counted as well, since
 * these are the requests and not their outcome.
 */
const getSaved = ({ requests }: Awaited<ReturnType<typeof open>>) =>
  requests.filter(({ url }) => /db\.ProjectTask\/?$/.test(url)).map(({ body }) => body.data);

const save = () => userEvent.press(screen.getByLabelText('Save'));
const type = (field: string, text: string) =>
  fireEvent.changeText(screen.getByPlaceholderText(field), text);

/**
 * The Clear buttons have no field in their label, so the right one is found by position among the
 * filled pickers. For the stored task these are Project, Status and Priority, which puts Status at
 * index 1. The names must stand in the order of the screen, and the field to clear must be filled.
 */
async function clear(field: string) {
  const filled = ['Project', 'Parent task', 'Category', 'Status', 'Priority'].filter(
    (name) => screen.queryByPlaceholderText(name)?.props.value,
  );
  await userEvent.press(screen.getAllByLabelText('Clear')[filled.indexOf(field)]);
}

// Done has a default progress of 100. With the company's setting on, 100 is saved; with it off,
// the task keeps its 30.
test.each([
  ['sets the progress', true, 100],
  ['leaves the progress alone unless the company wants it to follow', false, 30],
])('a status %s', async (_, selectAutoProgressOnProjectTask, progress) => {
  const app = await open({ projecTaskId: 7 }, { config: { selectAutoProgressOnProjectTask } });
  await clear('Status');
  await type('Status', 'Done');
  await screen.findByDisplayValue('Done');
  await save();
  expect(getSaved(app)).toMatchObject([{ id: 7, version: 2, status: { id: 5 }, progress }]);
});

// The task starts with status 4. Choosing a category leaves it where the project manages statuses,
// and empties it where categories do. The second case also shows that a task can be saved without
// a status.
test.each([
  ['keeps the status that the project gives', StatusManagement.ManageByProject, { id: 4 }],
  ['empties a status that may not be its own', StatusManagement.ManageByCategory, null],
])('a category %s', async (_, taskStatusManagementSelect, status) => {
  const app = await open({ projecTaskId: 7 }, { ofProject: { taskStatusManagementSelect } });
  await type('Category', 'Purchase');
  await screen.findByDisplayValue('Purchase');
  await save();
  expect(getSaved(app)).toMatchObject([{ projectTaskCategory: { id: 2 }, status }]);
});

// The first save lacks a subject and sends nothing. The second is sent but refused, and the typed
// subject must survive it. The third succeeds, so two requests are counted and the last one is
// checked.
test('a new task needs no priority where its project has none, and is kept until it is saved', async () => {
  let isRefused = true;
  const app = await open(
    { isCreation: true, project },
    {
      ofProject: { isShowPriority: false },
      answers: {
        'POST db.ProjectTask': () => (isRefused ? { status: -1, data: {} } : found({ id: 8 })),
      },
    },
  );
  await save();
  await screen.findByText(/Subject .*required/);
  await userEvent.press(screen.getByLabelText('Ok'));
  expect(getSaved(app)).toEqual([]);

  await fireEvent.changeText(screen.getByLabelText('Subject'), 'Paint');
  await type('Assigned to', 'Alice');
  await screen.findByDisplayValue('Alice');
  await save();
  expect(screen.getByLabelText('Subject').props.value).toBe('Paint');
  isRefused = false;
  await save();
  expect(getSaved(app)).toHaveLength(2);
  expect(getSaved(app)[1]).toMatchObject({ name: 'Paint', typeSelect: 'task', project: { id: 1 } });
});

// The last search is the one that counts, as earlier ones may have run before the project was
// known. It must be limited to project 1 and, for the stored task, carry id 7 to leave out; a new
// task has no id to leave out.
test.each([
  ['a new task', { isCreation: true, project }, undefined],
  ['a stored one, but itself', { projecTaskId: 7 }, 7],
])('any task of the project may be the parent of %s', async (_, params, leftOut) => {
  const { requests } = await open(params);
  const search = requests.filter(({ url }) => url.includes('ProjectTask/search')).at(-1);
  const [{ criteria }] = search?.body.data.criteria ?? [];
  const getValue = (name: string) =>
    criteria.find(({ fieldName }: { fieldName?: string }) => fieldName === name)?.value;
  expect([getValue('project.id'), getValue('id')]).toEqual([1, leftOut]);
});
