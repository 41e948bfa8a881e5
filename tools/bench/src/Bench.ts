import type { StandInControl } from '@yav/stand-in-server';
import type { Browser } from './openBrowser.ts';

/** What every measure works with. */
export type Bench = {
  browser: Browser;
  appUrl: string;
  bareUrl: string;
  control: StandInControl;
  /** The folders of the two apps' builds, each with a `web` and an `android` inside. */
  builds: { app: string; bare: string };
};

export type Row = {
  measure: string;
  app: number;
  bare?: number;
  /** Of the two figures; absent where the app has none to be compared with. */
  ratio?: number;
  unit: string;
  /** The highest ratio, or figure of the app, that is good enough. None for what is only told. */
  goal?: { ratio: number } | { figure: number };
  note?: string;
};
