import type { Color } from '@yav/ui';

/** A coloured strip above all screens that tells an app-wide state. */
export type HeaderBandEntry = {
  key: string;
  text?: string;
  color?: Color;
  order?: number;
  showIf?: boolean;
};

const isUnchanged = (known: HeaderBandEntry, band: HeaderBandEntry) =>
  Object.entries(band).every(([field, value]) => known[field as keyof HeaderBandEntry] === value);

function registerHeaderBand(bands: HeaderBandEntry[], band?: HeaderBandEntry): HeaderBandEntry[] {
  if (!band?.key) return bands;

  const known = bands.find(({ key }) => key === band.key);
  if (!known) {
    return [...bands, { order: (bands.length + 1) * 10, showIf: false, ...band }];
  }
  // The offline band is registered every few seconds: the same again must redraw nothing.
  if (isUnchanged(known, band)) return bands;
  return bands.map((other) => (other === known ? { ...known, ...band } : other));
}

const filterBands = (bands: HeaderBandEntry[]) =>
  bands
    .filter(({ showIf }) => showIf)
    .sort((first, second) => (first.order ?? 0) - (second.order ?? 0));

export const HeaderBandHelper = { registerHeaderBand, filterBands, bandHeight: 24 };
