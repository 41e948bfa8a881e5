import type { ScreenProps } from '../screens/ScreenParams';
import { AttachedFilesView } from './AttachedFilesView';

/** The files of a record, or those that the screen is opened with. */
export function AttachedFilesScreen({ route }: ScreenProps<'AttachedFilesScreen'>) {
  const { files, model, modelId, screenTitle } = route.params ?? {};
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
