import { type TextKey, useTranslator } from '@yav/core';
import type { TrackingNumberRecord } from '../trackingNumbers/TrackingNumberRecord';
import { MoveLineCard, type MoveLineCardProps } from './MoveLineCard';

type OwnLocation = { label: TextKey; iconName: string };

export type PartnerMoveLineCardProps = Omit<
  MoveLineCardProps,
  'doneQty' | 'doneLabel' | 'trackingNumberSeq' | 'location'
> & {
  stockLocationName?: string;
  trackingNumber?: TrackingNumberRecord | null;
};

/** A line of a move to or from a partner: only one of its two ends is a location of the company. */
export function PartnerMoveLineCard({
  stockLocationName,
  trackingNumber,
  ownLocation: { label, iconName },
  ...card
}: PartnerMoveLineCardProps &
  Pick<MoveLineCardProps, 'doneQty' | 'doneLabel'> & { ownLocation: OwnLocation }) {
  const { t } = useTranslator();
  return (
    <MoveLineCard
      {...card}
      trackingNumberSeq={trackingNumber?.trackingNumberSeq}
      location={{ displayText: stockLocationName, indicatorText: `${t(label)} :`, iconName }}
    />
  );
}
