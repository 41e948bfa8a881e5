/*
 * Fixes both text keys of the shared reach card to the sales module's; Omit keeps callers from
 * passing their own.
 */
import { PartnerReachCard } from '@yav/core';
import type { ComponentProps } from 'react';

type PartnerActionCardProps = Omit<ComponentProps<typeof PartnerReachCard>, 'mapText' | 'callText'>;

export const PartnerActionCard = (props: PartnerActionCardProps) => (
  <PartnerReachCard {...props} mapText="Sale_OpenMap" callText="Sale_Call" />
);
