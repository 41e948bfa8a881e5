import { EditButton, useNavigation } from '@yav/core';
import { MODEL } from '../models/MODEL';

export function ClientBottom({ idClient }: { idClient: number }) {
  const { navigate } = useNavigation();
  return (
    <EditButton model={MODEL.Partner} onPress={() => navigate('ClientFormScreen', { idClient })} />
  );
}
