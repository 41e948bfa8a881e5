import type { RecordReference } from '../server/RecordReference';
import { AttachedFilesView } from './AttachedFilesView';

type AttachedFilesParams = Partial<RecordReference> & {
  screenTitle?: string;
  /** Shown in place of the record's. */
  files?: { id: number }[] | null;
};

/** The files of a record, or those that the screen is opened with. */
export function AttachedFilesScreen({ route }: { route: { params: AttachedFilesParams } }) {
  const { files, model, modelId, screenTitle } = route.params;
  const isStaticList = Array.isArray(files) && files.length > 0;
  return (
    <AttachedFilesView
      files={files}
      model={model}
      modelId={modelId}
      isStaticList={isStaticList}
      isMetaFile={isStaticList}
      screenTitle={screenTitle}
    />
  );
}
