import { getTapSeries } from '../config/touchedPlace';

let last: { owner: object; series: number | undefined } | undefined;

/**
 * Guards the buttons of one card in a list. The first tap of an impatient user may take its card away:
 * the next ones would then press the same button of the card that moves up under the finger.
 */
export function createSlipGuard() {
  const owner = {};
  return (onPress?: () => void) => () => {
    const series = getTapSeries();
    const isSlip = series !== undefined && last?.series === series && last.owner !== owner;
    if (isSlip) return;
    last = { owner, series };
    onPress?.();
  };
}
