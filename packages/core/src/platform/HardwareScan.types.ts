/** One code read by the scanner built into the device. */
export type HardwareScan = {
  text?: string | null;
  /** Symbology as the scanner names it, as "LABEL-TYPE-EAN13". */
  labelType?: string | null;
};
