/*
 * Checks which names are drawn, what stands in for an unknown one, and when an icon answers
 * presses. Drawings are recognised by the path elements in the rendered tree.
 */
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { purpleTheme } from '../theme/themes';
import { Icon } from './Icon';

/**
 * Finds the host elements that react-native-svg makes of its paths, so a match means that a shape
 * was drawn and not just the area around it.
 */
const paths = () => screen.container.queryAll((element) => element.type === 'RNSVGPath');

describe('Icon', () => {
  it.each([
    ['of the screens', 'x-lg'],
    ['of the whole set', 'virus'],
    ['outside the set', 'user-tag'],
    ['drawn as a circle', 'circle-fill'],
  ])('draws a name %s', async (_, name) => {
    await render(<Icon name={name} />);
    // Waits, because the drawing may come later than the first render. The name drawn as a circle
    // has to yield a path too.
    await waitFor(() => expect(paths().length).toBeGreaterThan(0));
  });

  it('draws a question mark for an unknown name', async () => {
    await render(<Icon name="no-such-icon" size={30} />);
    // Half the size of 30 gives 15.
    expect(await screen.findByText('?')).toHaveStyle({
      fontSize: 15,
      color: purpleTheme.colors.secondaryColor_dark.background,
    });
  });

  it('answers presses only while touchable, and draws nothing while invisible', async () => {
    const onPress = jest.fn();
    const { rerender } = await render(<Icon name="x-lg" onPress={onPress} testID="icon" />);
    // `touchable` is off by default, so the handler is given but must stay unused.
    await userEvent.press(screen.getByTestId('icon'));
    expect(onPress).not.toHaveBeenCalled();

    await rerender(<Icon name="x-lg" onPress={onPress} testID="icon" touchable />);
    await userEvent.press(screen.getByTestId('icon'));
    expect(onPress).toHaveBeenCalledTimes(1);

    // `visible` wins over `touchable`: even the area around the drawing is gone.
    await rerender(<Icon name="x-lg" onPress={onPress} testID="icon" touchable visible={false} />);
    expect(screen.queryByTestId('icon')).toBeNull();
  });
});
