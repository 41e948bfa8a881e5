import { lazyComponent } from '../utils/lazyComponent';

// Most screens have no chart: the library is read when the first one is drawn, not at start.
const load = () => import('./drawnCharts');

export const Bars = lazyComponent(async () => (await load()).Bars);
export const Lines = lazyComponent(async () => (await load()).Lines);
export const Slices = lazyComponent(async () => (await load()).Slices);
