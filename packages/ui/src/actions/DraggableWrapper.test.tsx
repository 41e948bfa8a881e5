/*
 * Checks, with a mocked position in the window, that the wrapper moves below the header when its
 * content grows upwards and returns when it shrinks.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { DraggableWrapper } from './DraggableWrapper';

test('what opens near the top of the window moves down into it, and back when it closes', async () => {
  // Each measurement reports 100, 100, whatever the layout says, so the heights alone drive the
  // test.
  const { default: view } = jest.requireActual('@react-native/jest-preset/jest/MockNativeMethods');
  view.measureInWindow.mockImplementation((reply: (x: number, y: number) => void) =>
    reply(100, 100),
  );
  const draw = () => (
    <DraggableWrapper>
      <Text>Actions</Text>
    </DraggableWrapper>
  );
  await render(draw());
  const getWrapper = () => screen.getByText('Actions').parent!;
  const layOut = async (height: number) => {
    await act(() =>
      getWrapper().props.onLayout({ nativeEvent: { layout: { width: 60, height } } }),
    );
    await screen.rerender(draw());
  };
  const movedBy = (translateY: number) => ({ transform: [{ translateX: 0 }, { translateY }] });

  await layOut(60);
  // It grows upwards, to 100 above the window; the header takes 60.
  await layOut(260);
  // Growing from 60 to 260 takes the top from 100 to -100; moving it by 160 brings it to 60, just
  // below the header.
  expect(getWrapper()).toHaveStyle(movedBy(160));
  await layOut(60);
  expect(getWrapper()).toHaveStyle(movedBy(0));
});
