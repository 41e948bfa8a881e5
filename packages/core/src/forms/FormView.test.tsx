import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from '@yav/ui';
import { type ComponentProps, useState } from 'react';
import { TextInput } from 'react-native';
import { Provider } from 'react-redux';
import { registerActionApi } from '../server/actionApiProvider';
import { registerModelApi } from '../server/modelApiProvider';
import { useFieldWork } from '../store/useFieldWork';
import { uncheckedText } from '../translations/TextTable';
import { customField } from './customField';
import type { FormConfig } from './FormConfig';
import { FormView } from './FormView';
import { formConfigsProvider } from './formConfigsProvider';
import { clearRecord, formReducer } from './formSlice';
import type { FormAction } from './getActionConfig';
import { useFormRun } from './useFormRun';

jest.mock('../../../ui/src/platform/selectText', () => ({ selectText: jest.fn() }));
jest.mock('../device/showToastMessage');
jest.mock('../server/traceError', () => ({ traceError: async () => {} }));
jest.mock('../translations/useTranslator', () => {
  const translator = { t: (key: string) => key };
  return { useTranslator: () => translator };
});
let mockRights = { hidden: false, readonly: false, canCreate: true, canDelete: true };
jest.mock('../permissions/usePermitted', () => ({
  usePermitted: () => mockRights,
  useFieldPermitted: () => ({ hidden: false, readonly: false }),
}));

/** Requests that wait for an answer. */
const sent: { request: any; answer: (reply: any) => void; refuse: () => void }[] = [];
const send = jest.fn(
  (request: any) =>
    new Promise<any>((resolve, reject) => {
      sent.push({
        request,
        answer: (record) => resolve({ status: 200, data: { status: 0, data: [record] } }),
        refuse: () => reject({ response: { status: 500, data: {} } }),
      });
    }),
);

const MODEL = 'com.zolvec.apps.crm.db.Lead';
const form: FormConfig = {
  modelName: MODEL,
  fields: {
    name: { titleKey: uncheckedText('Name'), type: 'string', required: true },
    qty: { titleKey: uncheckedText('Quantity'), type: 'number', options: { scale: 2 } },
    double: {
      titleKey: uncheckedText('Double'),
      type: 'number',
      dependsOn: { qty: ({ newValue, objectState }) => newValue * 2 + (objectState.bonus ?? 0) },
    },
    triple: {
      titleKey: uncheckedText('Triple'),
      type: 'string',
      dependsOn: { double: () => 'cascaded' },
    },
    note: {
      titleKey: uncheckedText('Note'),
      type: 'string',
      hideIf: ({ storeState }: any) => storeState.hidesNote,
    },
  },
};
const save: FormAction = { key: 'save', type: 'update', needValidation: true };
const create: FormAction = { key: 'create', type: 'create' };

type Props = Partial<ComponentProps<typeof FormView>>;

function createStore() {
  return configureStore({
    reducer: {
      form: formReducer,
      hidesNote: (isHidden = false, { type }) => (type === 'hide' ? true : isHidden),
    },
    middleware: (getDefault) => getDefault({ serializableCheck: false, immutableCheck: false }),
  });
}

async function openForm(props: Props, store = createStore()) {
  const view = (newProps: Props) => (
    <Provider store={store}>
      <FormView formKey="test_form" floatingTools={false} {...newProps} />
    </Provider>
  );
  const { rerender } = await render(view(props));
  return { store, update: (newProps: Props) => rerender(view({ ...props, ...newProps })) };
}

const textOf = (title: string) => screen.getByLabelText(title).props.value;
const type = (title: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(title), text);
const press = async (label: string) => {
  await fireEvent.press(screen.queryByLabelText(label) ?? screen.getByText(label));
  // The first check of a form reads the validation library.
  await act(async () => {
    await new Promise((resolve) => setTimeout(resolve, 20));
  });
};
const UPDATE = 'Base_FormAction_Update';
const CREATE = 'Base_FormAction_Create';

const lead = { id: 3, version: 1, name: 'Ada', qty: 1, extra: 'kept' };

beforeEach(() => {
  sent.length = 0;
  send.mockClear();
  mockRights = { hidden: false, readonly: false, canCreate: true, canDelete: true };
  registerActionApi({ send } as any);
  formConfigsProvider.init({ test_form: form });
});

test('a refused save keeps what was typed; a second press waits for the first', async () => {
  await openForm({ defaultValue: lead, actions: [save] });
  await type('Name', 'Ada L.');
  await press(UPDATE);
  await press(UPDATE);
  expect(sent).toHaveLength(1);
  expect(sent[0].request.body.data).toEqual({ ...lead, name: 'Ada L.' });

  await act(async () => sent[0].refuse());
  expect(textOf('Name')).toBe('Ada L.');

  await press(UPDATE);
  await type('Note', 'typed meanwhile');
  await act(async () => sent[1].answer({ ...lead, name: 'ADA L.', version: 2 }));
  expect([textOf('Name'), textOf('Note')]).toEqual(['ADA L.', 'typed meanwhile']);

  await press(UPDATE);
  expect(sent[2].request.body.data).toMatchObject({ version: 2, note: 'typed meanwhile' });
});

test.each([
  ['the action itself', undefined],
  ['the screen', () => ({ meta: { outcome: 'refused' } })],
])('after a refusal the edits are laid over the newest record, read by %s', async (_, result) => {
  const newest = { ...lead, version: 7, note: 'by others' };
  const get = jest.fn(async () => ({ data: { data: [newest] } }));
  registerModelApi({ get } as any);
  const action = result && { ...save, customAction: jest.fn(async () => result()) };
  const { update } = await openForm({ defaultValue: lead, actions: [action ?? save] });
  await type('Name', 'typed');
  await press(UPDATE);
  if (action) await update({ defaultValue: newest });
  else await act(async () => sent[0].refuse());

  expect([textOf('Name'), textOf('Note')]).toEqual(['typed', 'by others']);
  await press(UPDATE);
  const tried = action?.customAction.mock.lastCall as any;
  expect(tried?.[0].objectState ?? sent[1].request.body.data).toMatchObject({ version: 7 });
});

test('a creation empties the form only once the server has taken it', async () => {
  await openForm({ creationDefaultValue: { name: 'New' }, actions: [create] });
  await type('Name', 'Grace');
  await press(CREATE);
  expect(textOf('Name')).toBe('Grace');
  await act(async () => sent[0].refuse());
  expect(textOf('Name')).toBe('Grace');
  await press(CREATE);
  await act(async () => sent[1].answer({ id: 9 }));
  expect(textOf('Name')).toBe('New');
});

const SearchField = () => {
  const [text, setText] = useState('');
  return <TextInput accessibilityLabel="Search" value={text} onChangeText={setText} />;
};

test('a reset also takes away the text that a field has kept to itself', async () => {
  const fields: FormConfig['fields'] = {
    client: { titleKey: uncheckedText('Client'), ...customField(SearchField) },
  };
  formConfigsProvider.init({ test_form: { ...form, fields } });
  await openForm({ actions: [create] });
  await type('Search', 'Ad');
  await press(CREATE);
  await act(async () => sent[0].answer({ id: 9 }));
  expect(textOf('Search')).toBe('');
});

test('a form opened on top, and its answers, leave the form below alone', async () => {
  const { store } = await openForm({ defaultValue: lead, actions: [save] });
  await press(UPDATE);
  await act(async () => sent[0].answer({ ...lead, version: 2 }));
  await type('Name', 'typed');
  await act(async () => {
    store.dispatch(clearRecord());
  });
  expect(textOf('Name')).toBe('typed');

  const answer = (modelName: string, id: number) =>
    act(async () => {
      store.dispatch({
        type: 'form/updateRecord/fulfilled',
        payload: { id, name: 'foreign' },
        meta: { outcome: 'done', requestStatus: 'fulfilled', arg: { modelName } },
      });
    });
  await answer('other.Model', 3);
  await answer(MODEL, 4);
  expect(textOf('Name')).toBe('typed');
});

test('a newer state of the record renews what was not touched; another record starts afresh', async () => {
  const { update } = await openForm({ defaultValue: lead });
  await type('Name', 'typed');
  await update({ defaultValue: { ...lead } });
  await update({ defaultValue: { ...lead, version: 2, name: 'by others', note: 'by others' } });
  expect([textOf('Name'), textOf('Note')]).toEqual(['typed', 'by others']);
  await update({ defaultValue: { ...lead, id: 4 } });
  expect(textOf('Name')).toBe('Ada');

  await update({ defaultValue: null, creationDefaultValue: { name: 'New' } });
  await type('Name', 'typed');
  await update({ defaultValue: null, creationDefaultValue: { name: 'Other', note: 'late' } });
  expect([textOf('Name'), textOf('Note')]).toEqual(['typed', 'late']);
});

test('the state read after a save replaces what was saved, one from before does not', async () => {
  const customAction = async () => ({ meta: { outcome: 'done' } });
  const { update } = await openForm({
    defaultValue: lead,
    actions: [
      { ...save, customAction },
      { key: 'start', type: 'custom', titleKey: uncheckedText('Start'), customAction },
    ],
  });
  await type('Name', 'typed');
  await press('Start');
  await update({ defaultValue: { ...lead, version: 2, note: 'started' } });
  expect([textOf('Name'), textOf('Note')]).toEqual(['typed', 'started']);

  await press(UPDATE);
  await update({ defaultValue: { ...lead, version: 2 } });
  expect(textOf('Name')).toBe('typed');
  await type('Note', 'typed meanwhile');
  await update({ defaultValue: { ...lead, version: 3, name: 'TYPED' } });
  expect([textOf('Name'), textOf('Note')]).toEqual(['TYPED', 'typed meanwhile']);
});

const writeLog = jest.fn();
function LogButton() {
  const { run, isRunning } = useFormRun({
    customAction: async ({ objectState, handleReset }) => {
      const completed = await writeLog(objectState.name);
      if (completed.meta.outcome === 'done') handleReset();
    },
    needRequiredFields: true,
  });
  return (
    <Text onPress={run} disabled={isRunning}>
      Log
    </Text>
  );
}

test('a widget that writes by itself is checked like the actions of the form', async () => {
  const fields = {
    ...form.fields,
    log: { type: 'object', widget: 'custom', customComponent: LogButton } as const,
  };
  formConfigsProvider.init({ test_form: { ...form, fields } });
  await openForm({ creationDefaultValue: { qty: 1 } });
  await press('Log');
  expect(writeLog).not.toHaveBeenCalled();
  await press('Base_OK');

  writeLog.mockResolvedValueOnce({ meta: { outcome: 'refused' } });
  writeLog.mockResolvedValueOnce({ meta: { outcome: 'done' } });
  await type('Name', 'typed');
  await press('Log');
  expect(textOf('Name')).toBe('typed');
  await press('Log');
  expect(writeLog.mock.calls).toEqual([['typed'], ['typed']]);
  expect(textOf('Name') ?? '').toBe('');
});

/** Holds a text that it still has to look up, as a search does. */
const findClient = jest.fn();
function LookupField({ onChange }: { onChange: (client: object) => void }) {
  const [text, setText] = useState('');
  useFieldWork(
    text !== '' &&
      (async () => {
        const { client, ...hindrance } = await findClient(text);
        if (!client) return hindrance;
        setText('');
        onChange(client);
      }),
  );
  return <TextInput accessibilityLabel="Lookup" value={text} onChangeText={setText} />;
}

test('a save waits for what its fields are doing, and stays where one of them cannot end it', async () => {
  const customAction = jest.fn();
  const fields: FormConfig['fields'] = {
    client: { titleKey: uncheckedText('Client'), required: true, ...customField(LookupField) },
  };
  formConfigsProvider.init({ test_form: { ...form, fields } });
  const action = { ...create, customAction, needRequiredFields: true };
  await openForm({ actions: [action] });
  expect(screen.getByLabelText(CREATE)).toBeDisabled();
  await type('Lookup', 'Loire');

  findClient.mockResolvedValueOnce({ message: 'is unknown' });
  await press(CREATE);
  // At the field, and in the list.
  expect(screen.getAllByText('Client is unknown')).toHaveLength(2);
  await press('Base_OK');

  findClient.mockRejectedValueOnce(new Error('broken'));
  await press(CREATE);
  await press('Base_OK');
  expect(customAction).not.toHaveBeenCalled();

  let answer: (found: object) => void = () => {};
  findClient.mockReturnValueOnce(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  await press(CREATE);
  expect(screen.getByText('Base_WaitingForFields')).toBeTruthy();
  expect(screen.getByLabelText(CREATE)).toBeDisabled();
  await act(async () => answer({ client: { id: 4 } }));
  expect(customAction.mock.calls[0][0].objectState).toEqual({ client: { id: 4 } });
  expect(screen.queryByText(/^Client /)).toBeNull();
});

const deliver: ((value: string) => void)[] = [];
function UploadField({ onChange }: { onChange: (value: string) => void }) {
  deliver.push(onChange);
  return null;
}

test('what a field delivers late does not reach the record that has taken the place of its own', async () => {
  const fields = { ...form.fields, photo: { ...customField(UploadField) } };
  formConfigsProvider.init({ test_form: { ...form, fields } });
  const customAction = jest.fn();
  const { update } = await openForm({
    defaultValue: lead,
    actions: [{ ...save, customAction }],
  });
  await update({ defaultValue: { ...lead, id: 4 } });
  await act(async () => deliver[0]('of lead 3'));
  await press(UPDATE);
  expect(customAction.mock.calls[0][0].objectState).toEqual({ ...lead, id: 4 });
});

test('what a field only warns of is told once, and again when it says something else', async () => {
  const customAction = jest.fn();
  const fields: FormConfig['fields'] = {
    client: { titleKey: uncheckedText('Client'), ...customField(LookupField) },
  };
  formConfigsProvider.init({ test_form: { ...form, fields } });
  await openForm({ actions: [{ ...save, type: 'create', customAction }] });
  await type('Lookup', 'Loire');
  const warnOf = (message: string) =>
    findClient.mockResolvedValueOnce({ message, canBePassed: true });
  for (const message of ['is far', 'is closed']) {
    warnOf(message);
    await press(CREATE);
    await press('Base_OK');
  }
  expect(customAction).not.toHaveBeenCalled();
  warnOf('is closed');
  await press(CREATE);
  expect(customAction).toHaveBeenCalledTimes(1);
});

test('a field sets its direct dependants, and values without a field reach the action', async () => {
  const customAction = jest.fn();
  const defaultValue = { ...lead, bonus: 1, triple: 'untouched' };
  await openForm({ defaultValue, actions: [{ ...save, customAction }] });

  // The number is committed by the press itself, after the last drawing.
  await fireEvent(screen.getByLabelText('Quantity'), 'focus');
  await type('Quantity', '4');
  expect(customAction).not.toHaveBeenCalled();
  await fireEvent(screen.getByLabelText('Quantity'), 'blur');
  await press(UPDATE);
  expect(customAction.mock.calls[0][0].objectState).toEqual({
    ...defaultValue,
    qty: 4,
    double: 9,
    triple: 'untouched',
  });
});

test('an invalid record is not saved, and its failures are listed', async () => {
  await openForm({ defaultValue: lead, actions: [save] });
  await type('Name', '');
  await press(UPDATE);
  expect(sent).toHaveLength(0);
  // Under the field, and in the list.
  expect(screen.getAllByText('Name Base_FormValidation_Required')).toHaveLength(2);
  await press('Base_OK');
  expect(screen.queryByText('Base_InvalidConstraints')).toBeNull();
  await type('Name', 'Ada');
  await press(UPDATE);
  expect(screen.queryByText('Name Base_FormValidation_Required')).toBeNull();
  expect(sent).toHaveLength(1);
});

test('rules follow the store', async () => {
  const { store } = await openForm({
    defaultValue: lead,
    actions: [{ ...save, disabledIf: ({ storeState }: any) => storeState.hidesNote }],
  });
  expect(screen.getByLabelText('Note')).toBeTruthy();
  expect(screen.getByLabelText(UPDATE)).toBeEnabled();
  await act(async () => {
    store.dispatch({ type: 'hide' });
  });
  expect(screen.queryByLabelText('Note')).toBeNull();
  expect(screen.getByLabelText(UPDATE)).toBeDisabled();
});

test('a missing form, and a missing right, are told', async () => {
  formConfigsProvider.init({});
  mockRights.canCreate = false;
  const { update } = await openForm({ actions: [create] });
  expect(screen.getByText('Base_FormNotFound')).toBeTruthy();
  await act(async () => formConfigsProvider.registerForm('test_form', form));
  expect(screen.getByText('Base_FormMissingCreateAccess')).toBeTruthy();
  await update({ defaultValue: lead });
  expect(textOf('Name')).toBe('Ada');
  expect(screen.queryByLabelText(CREATE)).toBeNull();
});

describe('floating tools', () => {
  const SAVE = 'Base_FormAction_Save';
  const isEditable = () => screen.getByLabelText('Name').props.editable;

  test('open the form for editing; a button that ends the editing closes them', async () => {
    const close: FormAction = {
      key: 'close',
      type: 'custom',
      titleKey: uncheckedText('Close'),
      customAction: () => {},
      readonlyAfterAction: true,
    };
    await openForm({ defaultValue: lead, actions: [save, close], floatingTools: true });
    expect(isEditable()).toBe(false);
    expect(screen.queryByLabelText('Close')).toBeNull();
    await press('Edit');
    expect(isEditable()).toBe(true);
    await press('Close');
    expect(isEditable()).toBe(false);
    await press('Edit');
    expect(isEditable()).toBe(true);
  });

  test('are not there for a reader, who has no changes to give up either', async () => {
    mockRights.readonly = true;
    const reset: FormAction = { key: 'reset', type: 'reset' };
    await openForm({ defaultValue: lead, actions: [save, reset], floatingTools: true });
    expect(textOf('Name')).toBe('Ada');
    expect(screen.queryByRole('button')).toBeNull();
  });

  test('save a copy by its only action, a creation, and never without a required field', async () => {
    const customAction = jest.fn();
    const copy: FormAction = { ...create, customAction, needRequiredFields: true };
    await openForm({
      defaultValue: { ...lead, name: null },
      actions: [copy],
      floatingTools: true,
      defaultEditMode: true,
    });
    await press(SAVE);
    expect(customAction).not.toHaveBeenCalled();
    expect(screen.getByText('Name Base_FormValidation_Required')).toBeTruthy();
    await press('Base_OK');
    await type('Name', 'Copy');
    await press(SAVE);
    expect(customAction).toHaveBeenCalledTimes(1);
  });

  test('ask before changes are given up', async () => {
    const remove: FormAction = { key: 'delete', type: 'delete' };
    await openForm({
      defaultValue: lead,
      actions: [remove],
      floatingTools: true,
      defaultEditMode: true,
    });
    await type('Name', 'typed');
    await press('Delete');
    expect(sent).toHaveLength(0);
    await press('Base_Cancel');
    expect([textOf('Name'), isEditable()]).toEqual(['typed', false]);
    await press('Edit');
    await press('Base_FormAction_Reset');
    await press('Base_OK');
    expect(textOf('Name')).toBe('Ada');
    await press('Edit');
    await press('Delete');
    await waitFor(() => expect(sent).toHaveLength(1));
    expect(sent[0].request).toMatchObject({ method: 'delete', url: `ws/rest/${MODEL}/3` });
  });
});

const Own = ({ onPress }: { onPress?: () => void }) => <Text onPress={onPress}>Own</Text>;

test('an action may bring its own component', async () => {
  const customAction = jest.fn();
  await openForm({
    defaultValue: lead,
    actions: [{ key: 'own', type: 'custom', customAction, customComponent: <Own /> }],
  });
  await fireEvent.press(screen.getByText('Own'));
  expect(customAction).toHaveBeenCalledTimes(1);
});
