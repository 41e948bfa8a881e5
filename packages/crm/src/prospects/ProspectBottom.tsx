import { EditButton, useNavigation } from '@yav/core';
import { MODEL } from '../models/MODEL';

export function ProspectBottom({ idProspect }: { idProspect: number }) {
  const { navigate } = useNavigation();
  return (
    <EditButton
      model={MODEL.Partner}
      onPress={() => navigate('ProspectFormScreen', { idProspect })}
    />
  );
}
