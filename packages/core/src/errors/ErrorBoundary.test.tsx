import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ErrorBoundary } from './ErrorBoundary';
import type { ErrorScreenProps } from './ErrorScreen';

let isBroken = true;
const Page = () => {
  if (isBroken) throw new Error('no such field');
  return <Text>page</Text>;
};

const Failure = ({ errorMessage, onReloadPress }: ErrorScreenProps) => (
  <Text onPress={onReloadPress}>{errorMessage}</Text>
);

const renderPage = (path: string, putMethod: jest.Mock) =>
  render(
    <ErrorBoundary
      errorScreen={Failure}
      userIdfetcher={() => Promise.reject(new Error('nobody'))}
      putMethod={putMethod}
      additionalURL={async () => path}
    >
      <Page />
    </ErrorBoundary>,
  );

beforeEach(() => {
  isBroken = true;
  jest.spyOn(console, 'error').mockImplementation();
});

test('a tree that fails to draw is reported, and drawn again on demand', async () => {
  const put = jest.fn(async () => {});
  await renderPage('/trace', put);
  await waitFor(() => expect(put).toHaveBeenCalledTimes(1));
  expect(put).toHaveBeenCalledWith({
    additionalURL: '/trace',
    data: expect.objectContaining({ exception: 'no such field', internalUser: {} }),
  });

  isBroken = false;
  await fireEvent.press(screen.getByText('no such field'));
  expect(screen.getByText('page')).toBeTruthy();
});

test('nothing is sent without a path', async () => {
  const put = jest.fn();
  await renderPage('', put);
  await new Promise((resolve) => setTimeout(resolve));
  expect(put).not.toHaveBeenCalled();
});
