import { EditButton, useNavigation } from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { EventRecord } from './EventRecord';

export function EventBottom({ event }: { event: EventRecord }) {
  const { navigate } = useNavigation();
  return <EditButton model={MODEL.Event} onPress={() => navigate('EventFormScreen', { event })} />;
}
