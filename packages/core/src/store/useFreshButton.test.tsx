import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { SaveButton } from '../screens/SaveButton';
import { renderInApp } from '../testing';

const done = jest.fn();

function Report({ isOneButton }: { isOneButton: boolean }) {
  const [step, setStep] = useState('Send');
  const write = () => {
    done(step);
    setStep('Validate');
    return { type: 'report/write' };
  };
  return <SaveButton key={isOneButton ? '' : step} title={step} write={write} />;
}

test.each([true, false])('no second press on "Send" validates (one button: %s)', async (is) => {
  done.mockClear();
  await renderInApp(<Report isOneButton={is} />);
  const press = async (name: string) => {
    await fireEvent(screen.getByText(name), 'touchStart', { target: {} });
    await userEvent.press(screen.getByText(name));
  };

  await waitFor(() => expect(screen.getByRole('button')).toBeEnabled());
  await press('Send');
  await press('Validate');
  expect(done.mock.calls).toEqual([['Send']]);
  await waitFor(() => expect(screen.getByRole('button')).toBeEnabled());
  await press('Validate');
  expect(done.mock.calls).toEqual([['Send'], ['Validate']]);
});
