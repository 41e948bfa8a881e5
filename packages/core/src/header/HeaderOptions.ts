import type { ReactElement } from 'react';
import type { LooseRecord } from '../values/records';

/** One action of a screen's header. */
export type HeaderAction = {
  key: string;
  order?: number;
  /** Translated. */
  title?: string;
  iconName?: string;
  iconColor?: string;
  /** Shown in a badge when above 0. */
  indicator?: number;
  hideIf?: boolean;
  disableIf?: boolean;
  /** May be one of the icons beside the title. */
  showInHeader?: boolean;
  onPress?: () => void;
  /** Drawn in place of the icon. */
  customComponent?: ReactElement;
};

/** What a screen registers for its header. */
export type HeaderOptions = {
  /** Class name of the record shown, for the tools that every record has. */
  model?: string;
  modelId?: number | null;
  actions?: HeaderAction[];
  /** Handed to the generic action of the same key. */
  options?: LooseRecord;
  /** In place of the screen's title. */
  headerTitle?: string;
  attachedFileScreenTitle?: string;
  disableMailMessages?: boolean;
  disablePrint?: boolean;
  disableJsonFields?: boolean;
  barcodeFieldname?: string;
};

/** Makes an action for every record screen. */
export type GenericHeaderAction = (record: {
  model?: string;
  modelId?: number | null;
  options?: LooseRecord;
}) => HeaderAction | Promise<HeaderAction>;
