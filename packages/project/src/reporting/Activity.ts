import type { MailMessageNotificationCard } from '@yav/core';
import type { ComponentProps } from 'react';

/** A change of the project, or of one of its tasks. */
export type Activity = {
  /** The name of who made it. */
  user?: string;
  userId?: number;
  time?: string;
  title?: string;
  /** What was changed: a text. */
  modelName?: string;
  utilityClass?: string;
  activity?: { tracks?: ComponentProps<typeof MailMessageNotificationCard>['tracks'] };
};

/** `day`: MM/DD/YYYY. */
export type DatedActivity = Activity & { day: string };
