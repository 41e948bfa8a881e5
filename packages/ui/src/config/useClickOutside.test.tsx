import { act, render } from '@testing-library/react-native';
import { useContext } from 'react';
import type { NativeView } from '../platform/touchedView';
import { OutsideAlerterProvider, TouchContext } from './OutsideAlerterProvider';
import { useClickOutside } from './useClickOutside';

const button: NativeView = {};
const card: NativeView = { contains: (view) => view === button };
const elsewhere: NativeView = {};

it('tells where the last touch fell, and draws again only when that changes', async () => {
  const places: (string | undefined)[] = [];
  let touch: (view: NativeView) => void = () => {};
  const wrapperRef = { current: card };
  function Watcher() {
    touch = useContext(TouchContext).recordTouch;
    places.push(useClickOutside({ wrapperRef }));
    return null;
  }
  await render(
    <OutsideAlerterProvider>
      <Watcher />
    </OutsideAlerterProvider>,
  );
  for (const view of [button, card, elsewhere, {}, elsewhere, button]) {
    await act(() => touch(view));
  }
  const changes = places.filter((place, i) => i === 0 || place !== places[i - 1]);
  expect(changes).toEqual([undefined, 'inside', 'outside', 'inside']);
});
