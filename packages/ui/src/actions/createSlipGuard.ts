import { DOUBLE_TAP_MS, getTouchedPlace, isSamePlace } from '../config/touchedPlace';

let last: { owner: object; time: number; place: ReturnType<typeof getTouchedPlace> } | undefined;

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
      Math.abs(press.time - last.time) < DOUBLE_TAP_MS &&
      isSamePlace(last.place, press.place);
    if (isSlip) return;
    last = press;
    onPress?.();
  };
}
