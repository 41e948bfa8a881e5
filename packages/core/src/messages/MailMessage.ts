import type { TrackChange } from '../dates/TrackItem';
import type { MetaFile } from '../files/MetaFile';

/** Whether the user has read a message. */
export type MailFlags = { id: number; isRead: boolean; version: number };

/** One message on a record: what a user wrote, or what the server says about a change. */
export type MailMessage = {
  id: number;
  type: string;
  subject?: string | null;
  /** Text or HTML of a comment; JSON of a notification. */
  body?: string | null;
  $author?: { id: number; fullName?: string };
  /** Server path of the author's picture. */
  $avatar?: string | null;
  $eventText?: string;
  $eventTime?: string;
  $files?: MetaFile[] | null;
  $flags?: MailFlags | null;
};

export type MailMessageTag = { title: string; style: string };

/** What the body of a notification says. */
export type NotificationBody = { tracks?: TrackChange[]; tag?: MailMessageTag };
