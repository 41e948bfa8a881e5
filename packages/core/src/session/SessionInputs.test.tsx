/*
 * Renders the session form by itself, with the store, the scan hooks and the translator mocked,
 * and checks what it shows and hands over. The `form` helper supplies a complete set of props that
 * a test overrides one by one. Redraws go through `screen.rerender`, so the form keeps its state
 * between them, as it would under a real owner.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ConfigProvider, useConfig } from '@yav/ui';
import { type ComponentProps, useEffect } from 'react';
import { SessionInputs } from './SessionInputs';

jest.mock('../store/useDispatch', () => ({ useDispatch: () => jest.fn() }));
jest.mock('../scanning/useTakenScan', () => ({ useTakenScan: () => {} }));
jest.mock('../scanning/useIsScannerArmed', () => ({ useIsScannerArmed: () => false }));
jest.mock('../translations/useTranslator', () => {
  // One translator for all calls, so its identity stays the same between redraws. It gives back
  // the key, which is why the tests look for keys instead of words.
  const translator = { t: (key: string) => key };
  return { useTranslator: () => translator };
});

type Props = ComponentProps<typeof SessionInputs>;

const session = { id: 'a', name: 'Shop', url: 'erp.example', username: 'ann', password: '' };
const form = (props: Partial<Props>) => (
  <SessionInputs mode="unique" session={session} showUrlInput onValidation={jest.fn()} {...props} />
);
const url = () => screen.getByPlaceholderText('Base_Connection_Url');
const typeUrl = (text: string) => fireEvent.changeText(url(), text);

test('what the user types stays through redraws, and goes after a failed login', async () => {
  await render(form({}));
  await typeUrl('other.example');
  // Same contents in a new object: a redraw by the owner must not count as another session.
  await screen.rerender(form({ session: { ...session } }));
  expect(url().props.value).toBe('other.example');

  // Loading that ends with the form still there is what a failed login looks like from here.
  await screen.rerender(form({ loading: true }));
  await screen.rerender(form({ loading: false }));
  expect(url().props.value).toBe('erp.example');
});

test('a taken name stops the creation, a session keeps its own', async () => {
  // The id matches that of `session`, so the edition finds its own entry. The creation below has
  // no id, and the same name is then a clash.
  const sessionList = [{ id: 'a', name: 'Shop' }];
  const warning = 'Base_Connection_SessionNameAlreadyExist';
  await render(form({ mode: 'edition', sessionList }));
  expect(screen.queryByText(warning)).toBeNull();

  await render(form({ mode: 'creation', sessionList, session: { name: 'Shop' } }));
  expect(screen.getByText(warning)).toBeTruthy();
});

test('the form is handed over only when it is complete', async () => {
  const onValidation = jest.fn();
  await render(form({ onValidation }));
  // The password is still missing, so this press lands on a disabled button.
  await fireEvent.press(screen.getByText('Base_Connection_Login'));
  expect(onValidation).not.toHaveBeenCalled();

  await fireEvent.changeText(screen.getByPlaceholderText('Base_Connection_Password'), 'secret');
  await fireEvent.press(screen.getByText('Base_Connection_Login'));
  expect(onValidation).toHaveBeenCalledWith({ ...session, password: 'secret' });
});

function HiddenKeyboard() {
  const { setVirtualKeyboardConfig } = useConfig();
  // The setting belongs to the provider above, so it is changed in an effect, after the render.
  useEffect(() => setVirtualKeyboardConfig(true), [setVirtualKeyboardConfig]);
  return null;
}

test('a password can be typed on a phone whose keyboard is hidden: the setting lies behind the login', async () => {
  await render(
    <ConfigProvider>
      <HiddenKeyboard />
      {form({})}
    </ConfigProvider>,
  );
  const password = screen.getByPlaceholderText('Base_Connection_Password');
  expect(password.props.showSoftInputOnFocus).toBe(true);
});
