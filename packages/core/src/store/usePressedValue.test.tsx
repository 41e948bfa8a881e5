import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { renderInApp } from '../testing/renderInApp';
import { usePressedValue } from './usePressedValue';
import { WriteHold } from './WriteHold';

const write = jest.fn((status: string) => ({ type: 'record/write', status }));

const Status = () => {
  const { shown, press } = usePressedValue<string>('New', write);
  return <Text onPress={() => press(shown === 'New' ? 'Won' : 'Lost')}>{shown}</Text>;
};

let showReading = (_: boolean) => {};
const RecordRead = () => {
  const [isReading, setIsReading] = useState(true);
  showReading = setIsReading;
  return (
    <WriteHold value={isReading}>
      <Status />
    </WriteHold>
  );
};

test.each([
  ['has been read', false],
  ['is left', true],
])(
  'the last choice made while a record is read is written once its screen %s',
  async (_, isLeft) => {
    write.mockClear();
    const { unmount } = await renderInApp(<RecordRead />);
    await fireEvent.press(screen.getByText('New'));
    await fireEvent.press(screen.getByText('Won'));
    expect(screen.getByText('Lost')).toBeTruthy();
    expect(write).not.toHaveBeenCalled();

    if (isLeft) await unmount();
    else await act(async () => showReading(false));
    expect(write.mock.calls).toEqual([['Lost']]);
  },
);
