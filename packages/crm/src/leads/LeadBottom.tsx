import { EditButton, useNavigation } from '@yav/core';
import { MODEL } from '../models/MODEL';

export function LeadBottom({ idLead }: { idLead: number }) {
  const { navigate } = useNavigation();
  return <EditButton model={MODEL.Lead} onPress={() => navigate('LeadFormScreen', { idLead })} />;
}
