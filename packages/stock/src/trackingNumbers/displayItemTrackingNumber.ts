/*
 * Gives the text that stands for a tracking number in pickers.
 */
import type { TrackingNumberRecord } from './TrackingNumberRecord';

export const displayItemTrackingNumber = (
  trackingNumber?: Partial<TrackingNumberRecord> | null,
): string => trackingNumber?.trackingNumberSeq as string;
