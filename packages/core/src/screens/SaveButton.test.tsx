import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Button } from '@yav/ui';
import { useState } from 'react';
import type { Module } from '../modules/Module';
import { TapCounter } from '../store/TapCounter';
import { getUnsavedEntries } from '../store/unsavedEntries';
import type { StoreAction } from '../store/useDispatch';
import { renderInApp } from '../testing';
import { EntryScreen } from './EntryScreen';
import { SaveButton } from './SaveButton';
import { useTaps } from './useTaps';

const leave = jest.fn();
const answers: ((outcome: string) => void)[] = [];
const write = () =>
  (() =>
    new Promise((resolve) => {
      answers.push((outcome) => resolve({ meta: { outcome } }));
    })) as StoreAction;

/** Another menu that shows another product has the button drawn anew. */
function NewLine() {
  const [productId, setProductId] = useState(1);
  return (
    <EntryScreen isFilled>
      <SaveButton key={productId} title="Add" write={write} leave={leave} />
      <Button title="Other product" onPress={() => setProductId(productId + 1)} />
    </EntryScreen>
  );
}

test.each([
  ['done', 1],
  ['refused', 0],
])(
  'after a write that was %s while its user was elsewhere, he is led on %d times',
  async (outcome, times) => {
    leave.mockClear();
    answers.length = 0;
    const { navigation } = await renderInApp(<NewLine />);
    const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));
    await waitFor(() => expect(screen.getByRole('button', { name: 'Add' })).toBeEnabled());
    await press('Add');
    await press('Other product');
    expect(screen.getByRole('button', { name: 'Add' })).toBeDisabled();

    await act(async () => navigation.navigate('UserScreen'));
    await act(async () => answers[0](outcome));
    expect(leave).not.toHaveBeenCalled();
    expect(getUnsavedEntries()).toHaveLength(1 - times);
    await act(async () => navigation.goBack());
    expect(leave).toHaveBeenCalledTimes(times);
    expect(answers).toHaveLength(1);
  },
);

const taps = new TapCounter();
const End = () => <SaveButton title="End" write={write} />;

function Tapped() {
  const { tap } = useTaps(taps, 1, { write: () => new Promise(() => {}) });
  return (
    <>
      <Button title="Add one" onPress={() => tap(1)} />
      <End />
    </>
  );
}

test('taps that go out as the user goes on hold up what he has left, not what he opens', async () => {
  const screens = { NextScreen: { title: '', component: End } };
  const { navigation } = await renderInApp(<Tapped />, {
    modules: [{ name: 'app-taps', screens } as unknown as Module],
  });
  await userEvent.press(screen.getByRole('button', { name: 'Add one' }));
  await act(async () => navigation.navigate('NextScreen'));
  const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 1000)));
  await settle();
  expect(screen.getByRole('button', { name: 'End' })).toBeEnabled();
  await act(async () => navigation.goBack());
  await settle();
  expect(screen.getByRole('button', { name: 'End' })).toBeDisabled();
});
