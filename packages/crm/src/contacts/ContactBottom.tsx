import { EditButton, useNavigation } from '@yav/core';
import { MODEL } from '../models/MODEL';

export function ContactBottom({ idContact }: { idContact: number }) {
  const { navigate } = useNavigation();
  return (
    <EditButton
      model={MODEL.Partner}
      onPress={() => navigate('ContactFormScreen', { idContact })}
    />
  );
}
