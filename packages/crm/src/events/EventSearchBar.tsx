import { StoreSearchBar, type TextKey } from '@yav/core';
import type { EventRecord } from './EventRecord';

type EventSearchBarProps = {
  /** Gets the typed text, null for none. */
  onSearch: (text: string | null) => void;
  placeholderKey?: TextKey;
};

// The events stand in the planning below: none is chosen here.
const NO_EVENTS: EventRecord[] = [];

/** The text that narrows the planning. */
export const EventSearchBar = ({
  onSearch,
  placeholderKey = 'Crm_Events',
}: EventSearchBarProps) => (
  <StoreSearchBar<EventRecord>
    objectList={NO_EVENTS}
    displayValue={({ subject }) => subject ?? ''}
    placeholderKey={placeholderKey}
    onFetchDataAction={(text) => onSearch(text ?? null)}
    showDetailsPopup={false}
    oneFilter
  />
);
