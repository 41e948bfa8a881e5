import { useCallback, useState } from 'react';
import { useRefreshAction } from '../header/useRefreshAction';
import type { ScreenProps } from '../screens/ScreenParams';
import { CustomFieldForm } from './CustomFieldForm';
import { forgetDefinitions } from './fieldDefinitions';
import type { CustomFieldAction } from './useCustomFieldSave';

const ACTIONS: CustomFieldAction[] = [
  { key: 'validateChanges', type: 'update', useDefaultAction: true, readonlyAfterAction: true },
];

/** The custom fields of any record. */
export function JsonFieldScreen({ route }: ScreenProps<'JsonFieldScreen'>) {
  const { model, modelId } = route.params;
  const [opening, setOpening] = useState(0);
  const startAfresh = useCallback(() => {
    forgetDefinitions();
    setOpening((number) => number + 1);
  }, []);
  useRefreshAction('core_metaJsonFields_details', 'Base_Studio_RefreshConfig', startAfresh);

  return (
    <CustomFieldForm
      key={opening}
      model={model}
      modelId={modelId}
      additionalActions={ACTIONS}
      readonlyButton
    />
  );
}
