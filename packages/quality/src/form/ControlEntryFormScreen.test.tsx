import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { found, renderInApp } from '@yav/core/testing';
import { MODEL } from '../models/MODEL';
import { QualityModule } from '../QualityModule';
import { checkComformity } from '../sampleLines/checkComformity';
import { ControlEntryFormScreen } from './ControlEntryFormScreen';

const [IN_PROGRESS, COMPLETED] = [2, 3];
const [NOT_CONTROLLED, COMPLIANT] = [1, 2];

const line = (id: number, sample: number) => ({
  id,
  version: 0,
  resultSelect: COMPLIANT,
  controlEntrySample: { id: sample, fullName: `Wheel ${sample}` },
  controlPlanLine: { id: 21, name: 'Side play' },
});
const LINES = [line(1, 11), line(2, 12), line(3, 13)];
const REMARK = { id: 5, name: 'remark', title: 'Remark', type: 'string', modelField: 'entryAttrs' };

const READING = {
  userId: 1,
  modelsPermissions: { [MODEL.ControlEntryPlanLine]: { canRead: true, canWrite: false } },
  fieldsPermissions: {},
};

const open = ({ status = IN_PROGRESS, server = {}, state = {} } = {}) =>
  renderInApp(
    <ControlEntryFormScreen
      route={{ params: { controlEntryId: 7, selectedMode: 'characteristic' } }}
    />,
    {
      modules: [QualityModule],
      state,
      server: {
        'POST ControlEntry/7/fetch': () => found({ id: 7, name: 'Wheels', statusSelect: status }),
        'POST ControlEntryPlanLine/search': () => found(...LINES),
        'POST ControlEntryPlanLine/1/fetch': () => found(LINES[0]),
        'POST ControlEntryPlanLine/2/fetch': () => found(LINES[1]),
        'POST ControlEntryPlanLine/3/fetch': () => found(LINES[2]),
        'GET ControlEntryPlanLine/1': () => found(LINES[0]),
        'GET ControlEntryPlanLine/2': () => found(LINES[1]),
        'GET ControlEntryPlanLine/3': () => found(LINES[2]),
        'POST MetaJsonField/search': () => found(REMARK),
        ...server,
      },
    },
  );

test.each([
  ['an entry that is over', { status: COMPLETED }],
  [
    'the entry of others',
    { state: { user: { user: { id: 1, code: 'lea' } }, permission: READING } },
  ],
])('%s is looked through, not saved', async (_, given) => {
  await open(given);
  await screen.findByText('Remark');
  expect(screen.queryByRole('button', { name: 'Save' })).toBeNull();
  await userEvent.press(screen.getByRole('button', { name: 'Next' }));
  expect(await screen.findByText('Wheel 12')).toBeTruthy();
});

test('two quick presses are two steps', async () => {
  await open();
  await screen.findByText('Remark');
  const next = screen.getByRole('button', { name: 'Next' });
  await fireEvent.press(next);
  await fireEvent.press(next);
  expect(await screen.findByText('Wheel 13')).toBeTruthy();
});

test('progress that cannot be read again stays as it was', async () => {
  let answer: () => unknown = () => ({ sampleControlledOnCharacteristic: 2 });
  const { requests } = await open({ server: { 'POST progressValues': () => answer() } });
  await screen.findByText(/^2\//);
  answer = () => Promise.reject();
  requests.length = 0;
  await userEvent.press(screen.getByRole('button', { name: 'Next' }));
  await screen.findByText('Wheel 12');
  await waitFor(() => expect(requests.some(({ url }) => /progress/.test(url))).toBe(true));
  expect(screen.getByText(/^2\//)).toBeTruthy();
});

test('an impatient second press on "Save" leaves the next line alone', async () => {
  const { requests } = await open({
    server: { 'POST db.ControlEntryPlanLine': () => found(LINES[0]) },
  });
  await screen.findByText('Remark');
  const save = async () => {
    const button = screen.getByRole('button', { name: 'Save' });
    await fireEvent(button, 'touchStart', { target: {} });
    await userEvent.press(button);
  };
  await waitFor(() => expect(screen.getByRole('button', { name: 'Save' })).toBeEnabled());
  await save();
  await screen.findByText('Wheel 12');
  await screen.findByText('Remark');
  await save();
  expect(requests.filter(({ url }) => url.endsWith('ControlEntryPlanLine'))).toHaveLength(1);
});

test('what was typed for one line is given up only when asked, and never stands in the next', async () => {
  await open();
  await userEvent.type(await screen.findByLabelText('Remark'), 'bent');
  await userEvent.press(screen.getByRole('button', { name: 'Next' }));
  await userEvent.press(await screen.findByRole('button', { name: 'Cancel' }));
  expect(screen.getByDisplayValue('bent')).toBeTruthy();

  await userEvent.press(screen.getByRole('button', { name: 'Next' }));
  await userEvent.press(await screen.findByRole('button', { name: 'Ok' }));
  await screen.findByText('Wheel 12');
  expect(await screen.findByLabelText('Remark')).toBeTruthy();
  expect(screen.queryByDisplayValue('bent')).toBeNull();
});

test('the lines of the entry before are neither shown nor read', async () => {
  const foreign = { ...line(90, 91), controlEntrySample: { id: 91, fullName: 'Frame' } };
  const { requests } = await open({
    state: {
      controlEntrySampleLine: {
        sampleLineOfEntryList: [foreign],
        sampleLine: foreign,
        listOwners: { sampleLineOfEntryList: 6 },
      },
    },
    server: { 'POST ControlEntryPlanLine/search': () => new Promise(() => {}) },
  });
  await screen.findByText('Wheels');
  expect(screen.queryByText('Frame')).toBeNull();
  expect(requests.some(({ url }) => url.includes('ControlEntryPlanLine/90'))).toBe(false);
});

test.each([
  ['done', () => ({ status: 0, data: [{ reload: true }] }), COMPLIANT, 1],
  ['refused', () => ({ status: -1, data: { title: 'Error' } }), NOT_CONTROLLED, 0],
  ['answered by a page', () => '<html></html>', NOT_CONTROLLED, 0],
  ['lost', () => Promise.reject(), NOT_CONTROLLED, 0],
])('a check that is %s gives no verdict but its own', async (_, answer, result, reads) => {
  const { requests } = await open({ server: { 'POST ws/action': answer } });
  await screen.findByText('Remark');
  requests.length = 0;
  expect(await checkComformity({ object: LINES[0] })).toBe(result);
  expect(requests[0].body.data.context).toMatchObject({ id: 1, _model: expect.any(String) });
  expect(requests).toHaveLength(1 + reads);
});
