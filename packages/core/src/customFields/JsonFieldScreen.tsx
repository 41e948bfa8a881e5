import { useCallback, useState } from 'react';
import { useConfirmedScreenLoss } from '../forms/useConfirmedLoss';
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
  const { confirmLoss, question } = useConfirmedScreenLoss();
  useRefreshAction('core_metaJsonFields_details', 'Base_Studio_RefreshConfig', () =>
    confirmLoss(startAfresh),
  );

  return (
    <>
      {question}
      <CustomFieldForm
        key={opening}
        model={model}
        modelId={modelId}
        additionalActions={ACTIONS}
        readonlyButton
      />
    </>
  );
}
