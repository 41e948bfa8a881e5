import type { HeaderOptions } from '../header/HeaderOptions';
import { useHeaderOptions } from '../header/useHeaderOptions';
import { useSelector } from '../store/useSelector';

type RecordHeader = Pick<HeaderOptions, 'modelId' | 'headerTitle' | 'attachedFileScreenTitle'> & {
  model: string;
};

/**
 * Tells the header of a details screen which record it shows, for the tools that every record has
 * (files, messages, printing). Messages are offered where the server tracks them.
 */
export function useRecordHeader(actionID: string, { model, modelId, ...titles }: RecordHeader) {
  const { headerTitle, attachedFileScreenTitle } = titles;
  const setsHeaderTitle = 'headerTitle' in titles;
  const setsFileTitle = 'attachedFileScreenTitle' in titles;
  const isTracked = useSelector(
    ({ appConfig }) => appConfig.mobileSettings?.isTrackerMessageEnabled === true,
  );

  useHeaderOptions(
    actionID,
    () => ({
      model,
      modelId,
      disableMailMessages: !isTracked,
      // One that the caller doesn't name may have been given by another module. One that it does
      // name replaces the last record's, also by none.
      ...(setsHeaderTitle && { headerTitle }),
      ...(setsFileTitle && { attachedFileScreenTitle }),
    }),
    [
      model,
      modelId,
      isTracked,
      headerTitle,
      attachedFileScreenTitle,
      setsHeaderTitle,
      setsFileTitle,
    ],
  );
}
