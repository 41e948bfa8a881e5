import { render, screen } from '@testing-library/react-native';
import { ConfigProvider, useConfig } from '@yav/ui';
import { Text } from 'react-native';
import { useBlockedApp } from './useBlockedApp';

let mockIsFocused = true;
jest.mock('./useIsFocused', () => ({ useIsFocused: () => mockIsFocused }));

function Blocker({ isBlocked }: { isBlocked: boolean }) {
  useBlockedApp(isBlocked);
  return null;
}

const State = () => <Text>{useConfig().showActivityIndicator ? 'blocked' : 'free'}</Text>;

const app = (...blockers: boolean[]) => (
  <ConfigProvider>
    <State />
    {blockers.map((isBlocked, index) => (
      <Blocker key={`${index + 1}`} isBlocked={isBlocked} />
    ))}
  </ConfigProvider>
);

test('the app is released by the last who blocked it, also when they go away', async () => {
  await render(app(true, true));
  expect(screen.getByText('blocked')).toBeTruthy();
  await screen.rerender(app(true, false));
  expect(screen.getByText('blocked')).toBeTruthy();
  await screen.rerender(app());
  expect(screen.getByText('free')).toBeTruthy();
});

test('a screen that is left lets go while its work goes on, and blocks again on return', async () => {
  await render(app(true));
  for (const [isFocused, state] of [
    [false, 'free'],
    [true, 'blocked'],
  ] as const) {
    mockIsFocused = isFocused;
    await screen.rerender(app(true));
    expect(screen.getByText(state)).toBeTruthy();
  }
});
