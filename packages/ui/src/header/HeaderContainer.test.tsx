/*
 * Checks when HeaderContainer shows its foldable content: after a fold by hand, after a change of
 * the shared setting, and when there is no foldable part.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ConfigProvider } from '../config/ConfigProvider';
import { useConfig } from '../config/useConfig';
import { HeaderContainer } from './HeaderContainer';

/**
 * Sits beside the header under the same provider, so pressing it changes the setting from outside
 * the header.
 */
function Settings() {
  const { toggleFilterConfig } = useConfig();
  return <Text onPress={toggleFilterConfig}>Setting</Text>;
}

test('the filters follow the setting, also after the user folded them', async () => {
  await render(
    <ConfigProvider>
      <HeaderContainer>
        <Text>Filter</Text>
      </HeaderContainer>
      <Settings />
    </ConfigProvider>,
  );
  expect(screen.queryByText('Filter')).not.toBeNull();

  await fireEvent.press(screen.getByTestId('filterChevron'));
  expect(screen.queryByText('Filter')).toBeNull();

  // Two presses, as the setting starts on: the first turns it off while the filters are already
  // folded, the second turns it on again, and that change unfolds them.
  await fireEvent.press(screen.getByText('Setting'));
  await fireEvent.press(screen.getByText('Setting'));
  expect(screen.queryByText('Filter')).not.toBeNull();
});

test('without a foldable part only the fixed content shows', async () => {
  await render(
    <HeaderContainer expandableFilter={false} fixedItems={<Text>Fixed</Text>}>
      <Text>Filter</Text>
    </HeaderContainer>,
  );
  expect(screen.queryByText('Fixed')).not.toBeNull();
  expect(screen.queryByText('Filter')).toBeNull();
  expect(screen.queryByTestId('filterChevron')).toBeNull();
});
