import { createSelectionPicker } from '@yav/core';

export const EventStatusPicker = createSelectionPicker({ type: 'Event', title: 'Crm_Status' });
