/*
 * Checks which text the picker shows for a default, what it reports after a choice, and how a
 * touch outside closes its list. The first cases go through a helper that renders the picker with
 * two options and hands back the mock of the callback. The last one renders it inside the provider
 * for outside touches, next to another text that is touched.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { OutsideAlerterProvider } from '../config/OutsideAlerterProvider';
import { footViews } from '../elements/footPlaces';
import { Text } from '../elements/Text';
import { Picker, type PickerProps } from './Picker';

/**
 * One option has the value 0, so a check that takes each falsy value for "none" makes these tests
 * fail.
 */
const options = [
  { id: 0, name: 'None yet' },
  { id: 5, name: 'Five' },
];

/**
 * The given props are spread last and so replace the ones set here. The result is the mock that
 * collects the reported values.
 */
async function showPicker(props: Partial<PickerProps>) {
  const onValueChange = jest.fn();
  await render(
    <Picker
      listItems={options}
      labelField="name"
      valueField="id"
      placeholder="Choose"
      onValueChange={onValueChange}
      {...props}
    />,
  );
  return onValueChange;
}

it.each<[string, Partial<PickerProps>, string]>([
  ['0', { defaultValue: 0 }, 'None yet'],
  ['the text of a number', { defaultValue: '5' }, 'Five'],
  ['a whole record', { defaultValue: options[1], isValueItem: true }, 'Five'],
  ['nothing', { defaultValue: null }, 'Choose'],
  ['a value that no option has', { defaultValue: 7 }, 'Choose'],
])('shows %s', async (_, props, text) => {
  await showPicker(props);
  expect(screen.getByText(text)).toBeTruthy();
});

it.each<[string, Partial<PickerProps>, string, unknown]>([
  ['the value', {}, 'None yet', 0],
  ['the whole record', { isValueItem: true }, 'Five', options[1]],
])('reports %s', async (_, props, label, reported) => {
  const onValueChange = await showPicker(props);
  await fireEvent.press(screen.getByText('Choose'));
  await fireEvent.press(screen.getByText(label));
  // Comparing the whole list of calls also proves that one choice reports exactly once.
  expect(onValueChange.mock.calls).toEqual([[reported]]);
});

it('reports null for the empty row', async () => {
  const onValueChange = await showPicker({ defaultValue: 5 });
  await fireEvent.press(screen.getByText('Five'));
  await fireEvent.press(screen.getByRole('button', { name: '-' }));
  expect(onValueChange.mock.calls).toEqual([[null]]);
  expect(screen.getByText('Choose')).toBeTruthy();
});

it('keeps a touch that closes its list from what lies there, but not from the main buttons', async () => {
  // The arrow function reads `save` only when it is called, by which time the constant below is
  // set. Views are compared by identity, so a plain object will do for one.
  const foot = { contains: (view: unknown) => view === save };
  const save = {};
  footViews.add(foot);
  await render(
    <OutsideAlerterProvider>
      <Picker
        listItems={options}
        labelField="name"
        placeholder="Choose"
        onValueChange={jest.fn()}
      />
      <Text>Elsewhere</Text>
    </OutsideAlerterProvider>,
  );
  // Sends the two events of a touch in their order and returns the answer to the first: true means
  // that the touch is claimed before the text gets it.
  const touchElsewhere = async (target = {}) => {
    const elsewhere = screen.getByText('Elsewhere');
    const isKept = await fireEvent(elsewhere, 'startShouldSetResponderCapture', { target });
    await fireEvent(elsewhere, 'touchStart', { target });
    return isKept;
  };
  expect(await touchElsewhere()).toBe(false);
  await fireEvent.press(screen.getByText('Choose'));
  expect(await touchElsewhere()).toBe(true);
  expect(screen.queryByText('Five')).toBeNull();
  // The touch before this one closed the list, so there is nothing left to claim a touch for.
  expect(await touchElsewhere()).toBe(false);

  await fireEvent.press(screen.getByText('Choose'));
  expect(await touchElsewhere(save)).toBe(false);
  expect(screen.queryByText('Five')).toBeNull();
  // The set belongs to an imported module and outlives the test, so the entry has to be taken out
  // again.
  footViews.delete(foot);
});
