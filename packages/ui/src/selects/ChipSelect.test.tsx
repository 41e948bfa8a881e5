import { fireEvent, render, screen } from '@testing-library/react-native';
import { ChipSelect, type ChipSelectItem } from './ChipSelect';

const items: ChipSelectItem[] = [
  { key: false, title: 'Open' },
  { key: 0, title: 'Late' },
  { key: 'done', title: 'Done' },
];

it.each<['switch' | 'multi', string[], unknown[][]]>([
  ['switch', ['Open', 'Late', 'Late'], [[false], [0], []]],
  ['multi', ['Open', 'Late', 'Open'], [[false], [false, 0], [0]]],
  ['multi', ['Open', 'Late', 'Done'], [[false], [false, 0], []]],
])('%s: pressing %j', async (mode, presses, selections) => {
  const onChangeValue = jest.fn();
  await render(<ChipSelect selectionItems={items} mode={mode} onChangeValue={onChangeValue} />);
  for (const title of presses) {
    await fireEvent.press(screen.getByText(title));
  }
  const reportedKeys = onChangeValue.mock.calls.map(([selection]) =>
    selection.map(({ key }: ChipSelectItem) => key),
  );
  expect(reportedKeys).toEqual(selections);
});

it('follows the entries when told so', async () => {
  const withActive = (activeKey: unknown) =>
    items.map((item) => ({ ...item, isActive: item.key === activeKey }));
  const isSelected = (title: string) =>
    screen.getByRole('button', { name: title, selected: true }) != null;
  await render(<ChipSelect selectionItems={withActive(0)} mode="switch" isRefresh />);
  expect(isSelected('Late')).toBe(true);
  await screen.rerender(<ChipSelect selectionItems={withActive('done')} mode="switch" isRefresh />);
  expect(isSelected('Done')).toBe(true);
});
