import { useEffect } from 'react';
import { headerActionsProvider } from '../header/HeaderActionsProvider';
import type { HeaderOptions } from '../header/HeaderOptions';
import { useSelector } from '../store/useSelector';

type RecordHeader = Pick<HeaderOptions, 'modelId' | 'headerTitle' | 'attachedFileScreenTitle'> & {
  model: string;
};

/**
 * Tells the header of a details screen which record it shows, for the tools that every record has
 * (files, messages, printing). Messages are offered where the server tracks them.
 */
export function useRecordHeader(
  actionID: string,
  { model, modelId, headerTitle, attachedFileScreenTitle }: RecordHeader,
) {
  const isTracked = useSelector(
    ({ appConfig }) => appConfig.mobileSettings?.isTrackerMessageEnabled === true,
  );

  useEffect(() => {
    headerActionsProvider.registerModel(actionID, {
      model,
      modelId,
      disableMailMessages: !isTracked,
      // A title that this hook doesn't set may have been given by another module.
      ...(headerTitle != null && { headerTitle }),
      ...(attachedFileScreenTitle != null && { attachedFileScreenTitle }),
    });
  }, [actionID, model, modelId, isTracked, headerTitle, attachedFileScreenTitle]);
}
