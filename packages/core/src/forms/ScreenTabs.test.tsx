import { screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useEnteredValue } from '../store/useEnteredValue';
import { useSaveOnce } from '../store/useSaveOnce';
import { renderInApp } from '../testing/renderInApp';
import { ScreenTabs } from './ScreenTabs';

const QUESTION = /^Current changes will be lost/;

function Entry() {
  const [hours, setHours] = useEnteredValue('new', 0);
  const { save } = useSaveOnce(() => new Promise(() => {}));
  return (
    <>
      <Text onPress={() => setHours(2)}>{`${hours} hours`}</Text>
      <Text onPress={save}>Save</Text>
    </>
  );
}

const TABS = [
  { iconName: 'clock', title: 'Time', viewComponent: <Entry /> },
  { iconName: 'house', title: 'Details', viewComponent: <Text>All details</Text> },
];

const openTab = (title: string) => userEvent.press(screen.getByRole('button', { name: title }));

test('what is entered on a tab is left for another one only after a question', async () => {
  await renderInApp(<ScreenTabs items={TABS} />);
  await userEvent.press(screen.getByText('0 hours'));
  await openTab('Details');
  expect(screen.getByText(QUESTION)).toBeOnTheScreen();
  await userEvent.press(screen.getByLabelText('Cancel'));
  await openTab('Details');
  await userEvent.press(screen.getByLabelText('Ok'));
  expect(screen.getByText('All details')).toBeOnTheScreen();
});

test('what a save has taken along may be left at once', async () => {
  await renderInApp(<ScreenTabs items={TABS} />);
  await userEvent.press(screen.getByText('0 hours'));
  await userEvent.press(screen.getByText('Save'));
  await openTab('Details');
  expect(await screen.findByText('All details')).toBeOnTheScreen();
});
