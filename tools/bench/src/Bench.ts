import type { StandInControl } from '@yav/stand-in-server';
import type { Browser } from './openBrowser.ts';

/** What every measure works with. */
export type Bench = {
  browser: Browser;
  appUrl: string;
  bareUrl: string;
  control: StandInControl;
};

export type Row = {
  measure: string;
  app: number;
  bare?: number;
  unit: string;
  /** The figure to reach: of the ratio where there is a bare figure, else of the app's own. */
  goal: number;
  goalIsRatio: boolean;
  note?: string;
};
