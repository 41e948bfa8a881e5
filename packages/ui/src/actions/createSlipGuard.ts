import { getTouchedPlace } from '../config/touchedPlace';

type Place = ReturnType<typeof getTouchedPlace>;

const DOUBLE_TAP = 500;

let last: { owner: object; time: number; place: Place } | undefined;

/** Cards stand below each other, so that the buttons of two never share a height. */
const isSame = (first: Place, second: Place) =>
  first !== undefined &&
  second !== undefined &&
  first.top < second.bottom &&
  second.top < first.bottom;

/**
 * Guards the buttons of one card in a list. The first tap of a double one may take its card away: the
 * second would then press the same button of the card that moves up under the finger.
 */
export function createSlipGuard() {
  const owner = {};
  return (onPress?: () => void) => () => {
    const press = { owner, time: Date.now(), place: getTouchedPlace() };
    const isSlip =
      last !== undefined &&
      last.owner !== owner &&
      Math.abs(press.time - last.time) < DOUBLE_TAP &&
      isSame(last.place, press.place);
    if (isSlip) return;
    last = press;
    onPress?.();
  };
}
