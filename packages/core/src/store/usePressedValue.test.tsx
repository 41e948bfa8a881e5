import { act, fireEvent, screen } from '@testing-library/react-native';
import { type ReactNode, Suspense, use, useState } from 'react';
import { Text } from 'react-native';
import { renderInApp } from '../testing/renderInApp';
import { usePressedValue } from './usePressedValue';
import { WriteHold } from './WriteHold';

const write = jest.fn((status: string) => ({ type: 'record/write', status }));

const Status = () => {
  const { shown, press } = usePressedValue<string>('New', write);
  return <Text onPress={() => press(shown === 'New' ? 'Won' : 'Lost')}>{shown}</Text>;
};

const forever = new Promise<never>(() => {});
const Resting = ({ isLeft, children }: { isLeft: boolean; children: ReactNode }) =>
  isLeft ? use(forever) : children;

let showReading = (_: boolean) => {};
let leaveMenu = () => {};
const RecordRead = () => {
  const [isReading, setIsReading] = useState(true);
  const [isLeft, setIsLeft] = useState(false);
  showReading = setIsReading;
  leaveMenu = () => setIsLeft(true);
  return (
    <Suspense>
      <Resting isLeft={isLeft}>
        <WriteHold value={isReading}>
          <Status />
        </WriteHold>
      </Resting>
    </Suspense>
  );
};

test.each([
  ['has been read', () => showReading(false)],
  ['is left', () => screen.unmount()],
  ['rests behind another menu', () => leaveMenu()],
])('the last choice made while a record is read is written once its screen %s', async (_, end) => {
  write.mockClear();
  await renderInApp(<RecordRead />);
  await fireEvent.press(screen.getByText('New'));
  await fireEvent.press(screen.getByText('Won'));
  expect(screen.getByText('Lost')).toBeTruthy();
  expect(write).not.toHaveBeenCalled();

  await act(async () => end());
  expect(write.mock.calls).toEqual([['Lost']]);
});
