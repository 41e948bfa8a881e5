/*
 * Checks that an icon on the web redraws when its paths or colour change after it was mounted.
 */
import { render, screen } from '@testing-library/react-native';
import { SvgPaths } from './SvgPaths.web';

const star = [{ d: 'M1 1h9v9z' }];
const filledStar = [{ d: 'M2 2h9v9z' }];

it('follows new strokes and colours in a browser, also where the icon is drawn many times', async () => {
  // The first icon never changes. The second, alike at first, therefore starts out with the shared
  // image and is the one that gets new props.
  const draw = (paths = star, color = 'red') => (
    <>
      <SvgPaths paths={star} size={18} color="red" />
      <SvgPaths paths={paths} size={18} color={color} />
    </>
  );
  const getDrawing = () => JSON.stringify(screen.toJSON());
  await render(draw());
  await screen.rerender(draw(filledStar));
  // The shared image holds its paths URL-encoded, with the space as %20.
  expect(getDrawing()).toContain(encodeURIComponent(filledStar[0].d));
  await screen.rerender(draw(filledStar, 'blue'));
  expect(getDrawing()).toContain('blue');
});
