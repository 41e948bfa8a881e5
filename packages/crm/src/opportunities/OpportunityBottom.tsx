import { EditButton, useNavigation } from '@yav/core';
import { MODEL } from '../models/MODEL';

export function OpportunityBottom({ opportunityId }: { opportunityId: number }) {
  const { navigate } = useNavigation();
  return (
    <EditButton
      model={MODEL.Opportunity}
      onPress={() => navigate('OpportunityFormScreen', { opportunityId })}
    />
  );
}
