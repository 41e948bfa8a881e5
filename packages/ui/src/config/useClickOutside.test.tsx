/*
 * Sends touches through a real OutsideAlerterProvider and collects what useClickOutside answers at
 * each draw, with plain objects in place of native views.
 */
import { act, render } from '@testing-library/react-native';
import { useContext } from 'react';
import type { NativeView } from '../platform/touchedView';
import { OutsideAlerterProvider, TouchContext } from './OutsideAlerterProvider';
import { useClickOutside } from './useClickOutside';

const button: NativeView = {};
/**
 * Contains the button alone, yet a touch on the card itself is expected to count as inside too.
 */
const card: NativeView = { contains: (view) => view === button };
const elsewhere: NativeView = {};

const places: (string | undefined)[] = [];
const recorder: { touch?: (view: NativeView) => void } = {};
const wrapperRef = { current: card };

function Watcher() {
  recorder.touch = useContext(TouchContext).recordTouch;
  places.push(useClickOutside({ wrapperRef }));
  return null;
}

it('tells where the last touch fell, and draws again only when that changes', async () => {
  await render(
    <OutsideAlerterProvider>
      <Watcher />
    </OutsideAlerterProvider>,
  );
  for (const view of [button, card, elsewhere, {}, elsewhere, button]) {
    await act(() => recorder.touch?.(view));
  }
  // Folds equal neighbours into one: button and card give inside, the next three touches outside,
  // the last button inside again. The undefined in front comes from the draw before any touch.
  const changes = places.filter((place, i) => i === 0 || place !== places[i - 1]);
  expect(changes).toEqual([undefined, 'inside', 'outside', 'inside']);
});
