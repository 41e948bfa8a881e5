import { act, screen, userEvent } from '@testing-library/react-native';
import { SavedFields } from '../store/SavedFields';
import { getUnsavedEntries } from '../store/unsavedEntries';
import type { StoreAction } from '../store/useDispatch';
import { renderInApp } from '../testing';
import { SaveButton } from './SaveButton';
import { SavedInput } from './SavedInput';

const done = { meta: { outcome: 'done' } };
const texts: string[] = [];
let answer = () => {};
const write = (text: string) =>
  (() => {
    texts.push(text);
    return new Promise((resolve) => {
      answer = () => resolve(done);
    });
  }) as StoreAction;

test('what is typed while the end of the record takes the text along stays unsaved', async () => {
  await renderInApp(
    <SavedFields>
      <SavedInput placeholder="Notes" write={write} />
      <SaveButton title="End" write={() => (async () => done) as unknown as StoreAction} />
    </SavedFields>,
  );
  await userEvent.press(screen.getByRole('button', { name: 'Edit' }));
  await userEvent.type(screen.getByPlaceholderText('Notes'), 'Hall');
  await act(() => new Promise((resolve) => setTimeout(resolve, 1000)));
  await userEvent.press(screen.getByRole('button', { name: 'End' }));
  await userEvent.type(screen.getByPlaceholderText('Notes'), ' A');
  await act(async () => answer());
  expect(texts).toEqual(['Hall']);
  expect(screen.getByDisplayValue('Hall A')).toBeOnTheScreen();
  expect(getUnsavedEntries()).toHaveLength(1);
});
