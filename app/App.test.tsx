import { render, screen } from '@testing-library/react-native';
import { App } from './App';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the app starts with the way in', async () => {
  await render(<App />);
  expect(await screen.findByText('Create a session')).toBeTruthy();
});
