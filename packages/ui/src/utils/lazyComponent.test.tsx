import { fireEvent, render, screen } from '@testing-library/react-native';
import { Component, type ReactNode } from 'react';
import { Text } from '../elements/Text';
import { lazyComponent } from './lazyComponent';

const Failure = ({ onRetry }: { onRetry: () => void }) => <Text onPress={onRetry}>Try again</Text>;

class Boundary extends Component<{ children: ReactNode }> {
  state = { message: '' };
  static getDerivedStateFromError = ({ message }: Error) => ({ message });
  render() {
    return this.state.message ? <Text>{this.state.message}</Text> : this.props.children;
  }
}

const draw = async (failure: Error) => {
  const load = jest
    .fn()
    .mockRejectedValueOnce(failure)
    .mockResolvedValue(() => <Text>Loaded</Text>);
  const Lazy = lazyComponent(load, null, Failure);
  await render(
    <Boundary>
      <Lazy />
    </Boundary>,
  );
};

test('code that could not be fetched is asked for again, a fault in it is not hidden', async () => {
  await draw(Object.assign(new Error('http://server/screen.js'), { name: 'AsyncRequireError' }));
  await fireEvent.press(await screen.findByText('Try again'));
  expect(await screen.findByText('Loaded')).toBeTruthy();

  jest.spyOn(console, 'error').mockImplementation(() => {});
  await draw(new Error('A fault'));
  expect(await screen.findByText('A fault')).toBeTruthy();
});
