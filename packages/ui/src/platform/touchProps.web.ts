import type { TouchWatch } from './TouchWatch';
import type { NativeView } from './touchedView';

function dropClick(event: Event) {
  event.stopPropagation();
  event.preventDefault();
}

/** A press is the click that ends a touch; what became a drag has none. */
function dropNextClick() {
  document.addEventListener('click', dropClick, { capture: true, once: true });
  for (const next of ['pointerdown', 'keydown']) {
    document.addEventListener(
      next,
      () => document.removeEventListener('click', dropClick, { capture: true }),
      { capture: true, once: true },
    );
  }
}

type Touch = { target: unknown; clientX: number; clientY: number };

/** For a view that is told of each touch within it, the mouse's too, and can keep others from it. */
export const createTouchProps = ({ recordTouch, isPressTaken }: TouchWatch) => ({
  onPointerDown: ({ target, clientX, clientY }: Touch) => {
    if (isPressTaken(target as NativeView)) dropNextClick();
    recordTouch(target as NativeView, { x: clientX, y: clientY });
  },
});
