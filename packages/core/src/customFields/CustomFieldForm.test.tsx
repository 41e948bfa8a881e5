/*
 * Runs the custom field form against the app's real store and a mocked HTTP provider, from reading
 * a record to saving it. The mocks tell definitions, records and writes apart by method and URL,
 * so each test can refuse, delay or change one of them. The cases share one concern: nothing
 * typed, and nothing stored that the form does not show, may get lost on the way.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { configGlobalStore } from '../application/configGlobalStore';
import { httpApiProvider } from '../server/HttpApiProvider';
import { noteLanguageChange } from '../translations/answerLanguage';
import { uncheckedText } from '../translations/TextTable';
import { CustomFieldForm } from './CustomFieldForm';

jest.mock('../../../ui/src/platform/selectText', () => ({ selectText: jest.fn() }));
jest.mock('../device/showToastMessage');
jest.mock('../server/traceError', () => ({ traceError: async () => {} }));
jest.mock('../screens/useIsFocused', () => ({ useIsFocused: () => true }));
// One translator for all renders, as a new object each time would rerun whatever depends on it. It
// answers with the key, which is why the tests look for texts such as Base_LoadFailed.
jest.mock('../translations/useTranslator', () => {
  const translator = { t: (key: string) => key };
  return { useTranslator: () => translator };
});

const MODEL = 'com.zolvec.apps.stock.db.StockMove';
const FIELDS = [
  { name: 'remark', title: 'Remark', type: 'string', modelField: 'attrs' },
  { name: 'secret', title: 'Secret', type: 'string', modelField: 'attrs', roles: [{ id: 3 }] },
];
/**
 * The custom values travel as a JSON string in attrs. No field is defined for dock, so it stands
 * for data that the form must carry along unseen; the second record has no values at all.
 */
const RECORDS: Record<string, object> = {
  1: { id: 1, version: 4, attrs: '{"remark":"old","dock":"D-7"}' },
  2: { id: 2, version: 0, attrs: null },
};
const reply = (data: unknown[]) => ({ status: 200, data: { status: 0, data } });
const refusal = { response: { status: 500, data: {} } };

const write = jest.fn();
const postActions = jest.fn();
let isReadable = true;
beforeEach(() => {
  write.mockReset();
  postActions.mockReset();
  isReadable = true;
  // The record's id is the last part of the URL. The flag is read at each call, so a test can
  // switch reading off and on while a form is open.
  jest.spyOn(httpApiProvider, 'get').mockImplementation(async ({ url }) => {
    if (!isReadable) throw refusal;
    return reply([RECORDS[url.split('/').pop()!]]);
  });
  // A post to the model's own URL is a save and goes to the write mock; the others are answered as
  // definitions, either the custom fields or the one attrs field.
  jest.spyOn(httpApiProvider, 'post').mockImplementation(async ({ url, data }) => {
    if (url === `ws/rest/${MODEL}`) return write((data as { data: object }).data);
    return reply(url.includes('MetaJsonField') ? FIELDS : [{ name: 'attrs' }]);
  });
});

const ACTIONS = [
  { key: 'save', titleKey: uncheckedText('Save'), useDefaultAction: true, postActions },
];

async function openForm(roles: { id: number }[] = []) {
  // These reducers replace the core's under the same keys and ignore actions, so the user and the
  // rights stay fixed during a test.
  const store = configGlobalStore({
    auth: (state = { userId: 2 }) => state,
    user: (state = { user: { id: 2, code: 'marie', roles } }) => state,
    permission: (
      state = {
        userId: 2,
        modelsPermissions: { [MODEL]: { canRead: true, canWrite: true } },
        fieldsPermissions: {},
      },
    ) => state,
  });
  const view = (props: Partial<ComponentProps<typeof CustomFieldForm>>) => (
    <Provider store={store}>
      <CustomFieldForm model={MODEL} modelId={1} additionalActions={ACTIONS} {...props} />
    </Provider>
  );
  const { rerender } = await render(view({}));
  return { update: (props: object) => rerender(view(props)) };
}

/**
 * Waits for the field, which appears only after definitions and record have been read.
 */
const remark = async () => (await screen.findByLabelText('Remark')).props.value;
const typeRemark = async (text: string) =>
  fireEvent.changeText(await screen.findByLabelText('Remark'), text);
const save = () => fireEvent.press(screen.getByRole('button', { name: 'Save' }));

test('a save keeps what the phone does not show, and the next one sends the new version', async () => {
  write.mockImplementation(async (data) => reply([{ ...data, version: data.version + 1 }]));
  await openForm();
  expect(await remark()).toBe('old');
  // The first save sends version 4 and is answered with 5, so the second has to send 5. Both must
  // contain dock, which was never on the screen.
  for (const [version, text] of ['new', 'newer'].entries()) {
    await typeRemark(text);
    await save();
    await waitFor(() => expect(postActions).toHaveBeenCalledTimes(version + 1));
    expect(write).toHaveBeenLastCalledWith({
      id: 1,
      version: 4 + version,
      attrs: JSON.stringify({ remark: text, dock: 'D-7' }),
    });
    expect(postActions).toHaveBeenLastCalledWith(expect.objectContaining({ id: 1 }));
  }
});

test('a refused save keeps every letter and can be tried again on the newest record', async () => {
  write.mockRejectedValue(refusal);
  await openForm();
  await typeRemark('typed');
  // The record moves on to version 5 while the text is being typed. The second attempt has to take
  // version and dock from there, and the remark from the form.
  const changedByOthers = { id: 1, version: 5, attrs: '{"remark":"theirs","dock":"D-8"}' };
  jest.spyOn(httpApiProvider, 'get').mockResolvedValue(reply([changedByOthers]));
  await save();
  // The post actions run after a refused save too, then without a record.
  await waitFor(() => expect(postActions).toHaveBeenLastCalledWith(undefined));
  expect(await remark()).toBe('typed');
  await save();
  await waitFor(() => expect(write).toHaveBeenCalledTimes(2));
  expect(write).toHaveBeenLastCalledWith({
    id: 1,
    version: 5,
    attrs: JSON.stringify({ remark: 'typed', dock: 'D-8' }),
  });
});

test('the form follows another record', async () => {
  const { update } = await openForm();
  await typeRemark('typed');
  await act(() => update({ modelId: 2 }));
  await waitFor(async () => expect((await remark()) ?? '').toBe(''));
});

test('another language leaves what was typed, also where the record cannot be read again', async () => {
  await openForm();
  await typeRemark('typed');
  // The second round fails to read the record, which must not clear the field either.
  for (const canBeRead of [true, false]) {
    isReadable = canBeRead;
    await act(async () => noteLanguageChange());
    expect(await remark()).toBe('typed');
  }
});

// An empty form would invite a save over values that nobody has seen, so the failure is shown with
// a way to try again.
test('a record that cannot be read is not taken for an empty one', async () => {
  isReadable = false;
  await openForm();
  await screen.findByText('Base_LoadFailed');
  isReadable = true;
  await fireEvent.press(screen.getByText('Base_TryAgain'));
  expect(await remark()).toBe('old');
});

test('a request that a dead network never answers holds up no form that opens later', async () => {
  // Other definitions than those that the tests before have read.
  const form = { fieldType: 'attrs' };
  // Kept to answer the second form, while the first one waits for a promise that never settles.
  const post = jest.spyOn(httpApiProvider, 'post').getMockImplementation();
  jest.spyOn(httpApiProvider, 'post').mockReturnValue(new Promise(() => {}));
  const { update } = await openForm();
  await act(() => update(form));
  await screen.unmount();
  jest.spyOn(httpApiProvider, 'post').mockImplementation(post);
  // Moves the clock five seconds on without waiting, so that the unanswered request is an old one
  // when the next form opens.
  const later = Date.now() + 5000;
  jest.spyOn(Date, 'now').mockImplementation(() => later);
  await act(() => openForm().then(({ update }) => update(form)));
  expect(await remark()).toBe('old');
});

test('a field for some roles shows to those who hold one', async () => {
  await openForm([{ id: 1 }]);
  // Waits until the form is there: before that the secret field would be missing for any role.
  await remark();
  expect(screen.queryByLabelText('Secret')).toBeNull();
  await screen.unmount();
  await openForm([{ id: 3 }]);
  await screen.findByLabelText('Secret');
});
