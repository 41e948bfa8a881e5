import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { found, renderInApp } from '@yav/core/testing';
import { InterventionModule } from '../interventionModule';
import { InterventionQuestionFormScreen } from './InterventionQuestionFormScreen';

const question = { id: 5, version: 2, title: 'Cold room', answerTypeSelect: 'measure' };
const route = { params: { questionId: 5, rangeId: 3, intervention: { id: 7, sequence: 'INT7' } } };

const open = (fetched: object, server = {}) =>
  renderInApp(<InterventionQuestionFormScreen route={route} />, {
    modules: [InterventionModule],
    state: {
      intervention_question: { question: { id: 4, title: 'Before', answerTypeSelect: 'text' } },
    },
    server: { 'POST InterventionQuestion/5/fetch': () => found(fetched), ...server },
  });

test('shows its own question, and keeps a reading below zero until the server has it', async () => {
  const answers = [() => ({ status: -1, data: { message: 'Locked' } }), () => found({ id: 5 })];
  let tell = (_: object) => {};
  const fetched = new Promise((resolve) => {
    tell = resolve;
  });
  const { requests, getRoute } = await open(question, {
    'POST InterventionQuestion/5/fetch': () => fetched,
    'POST InterventionQuestion/5': () => answers.shift()!(),
  });
  expect(screen.queryByText('Before')).toBeNull();
  expect(screen.queryByLabelText('Save')).toBeNull();
  await act(async () => tell(found({ ...question, desiredUnit: { id: 1, name: '°C' } })));

  const input = await screen.findByLabelText('Desired unit : °C');
  await fireEvent(input, 'focus');
  await fireEvent.changeText(input, '-18');
  await fireEvent(input, 'blur');
  await userEvent.press(screen.getByLabelText('Save'));
  expect(screen.getByLabelText('Desired unit : °C').props.value).toBe('-18.00');
  expect(getRoute()?.name).toBe('TestedScreen');

  await userEvent.press(screen.getByLabelText('Save'));
  const writes = requests.filter(({ url }) => url.endsWith('InterventionQuestion/5'));
  expect(writes).toHaveLength(2);
  expect(writes[1].body.data).toMatchObject({ id: 5, measureAnswer: -18 });
});

test.each([
  ['an indication has nothing to save', { answerTypeSelect: 'indication' }, false],
  ['another question has', { answerTypeSelect: 'text' }, true],
])('%s', async (_, kind, isSaved) => {
  await open({ ...question, ...kind, indicationText: 'Mind the step' });
  await screen.findByText('Cold room');
  expect(screen.queryByLabelText('Save') !== null).toBe(isSaved);
});

test('a required answer that is missing is named, and not sent', async () => {
  const { requests } = await open({ ...question, answerTypeSelect: 'list', isRequired: true });
  await userEvent.press(await screen.findByLabelText('Save'));
  expect(await screen.findByText('Value is required')).toBeTruthy();
  expect(requests.some(({ url }) => url.endsWith('InterventionQuestion/5'))).toBe(false);
});
