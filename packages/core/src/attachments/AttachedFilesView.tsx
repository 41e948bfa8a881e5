/*
 * Lists files with a card for each and a filter by extension above them. The files come through
 * the store: a static list has its details fetched by id, a record has its attachments looked up
 * first. Both reads fill the same store list, which this view narrows by the chosen chips before
 * it hands it to the scroll list. Pressing a card opens the file in another app with the current
 * file session.
 */
import {
  AttachmentCard,
  type ChipSelectItem,
  File,
  Screen,
  ScrollList,
  type ScrollListAction,
} from '@yav/ui';
import { useCallback, useMemo, useState } from 'react';
import type { MetaFile } from '../files/MetaFile';
import { openFileInExternalApp } from '../files/openFileInExternalApp';
import { useFileSession } from '../files/useFileSession';
import { useHeaderOptions } from '../header/useHeaderOptions';
import { useReturnEffect } from '../screens/useReturnEffect';
import type { RecordReference } from '../server/RecordReference';
import { useDispatch } from '../store/useDispatch';
import { useReadFailure } from '../store/useReadFailure';
import { useSelector } from '../store/useSelector';
import { useTranslator } from '../translations/useTranslator';
import {
  type AttachedFilesState,
  getAttachedFiles,
  getAttachedFilesDetails,
} from './attachedFilesSlice';
import { ExtensionFilter } from './ExtensionFilter';

type AttachedFilesViewProps = Partial<RecordReference> & {
  files?: { id: number }[] | null;
  /** Shows the given files instead of the record's. */
  isStaticList?: boolean;
  /**
   * Goes along with the id when a file is opened; the read of a static list sets its own to true.
   */
  isMetaFile?: boolean;
  screenTitle?: string;
  /** Shown above the first file. */
  actionList?: ScrollListAction[];
  verticalActions?: boolean;
};

function useScreenTitle(headerTitle?: string) {
  // All lists of files share one header record: without a title the last one's has to go.
  useHeaderOptions('core_attachedFiles_details', () => ({ headerTitle }), [headerTitle]);
}

export function AttachedFilesView({
  files,
  model,
  modelId,
  isStaticList = false,
  isMetaFile = false,
  screenTitle,
  actionList,
  verticalActions = true,
}: AttachedFilesViewProps) {
  const dispatch = useDispatch();
  const translator = useTranslator();
  const session = useFileSession();
  // The list is shared through the store, so it can hold what another view of files has read until
  // this one's own read is answered.
  const { attachedFilesList, loading } = useSelector<AttachedFilesState>(
    (state) => state.attachedFiles,
  );
  const [chosen, setChosen] = useState<ChipSelectItem[]>([]);
  useScreenTitle(screenTitle);

  const { hasFailed, follow } = useReadFailure();
  // Does nothing as long as neither a static list nor a complete record reference is given. The id
  // is compared with null, so that 0 would still count as an id. The same function serves the
  // return to the screen and the list's own fetching.
  const fetchFiles = useCallback(() => {
    if (isStaticList) {
      void follow(dispatch(getAttachedFilesDetails({ listFiles: files, isMetaFile: true })));
    } else if (model && modelId != null)
      void follow(dispatch(getAttachedFiles({ model, modelId })));
  }, [dispatch, follow, isStaticList, files, model, modelId]);
  useReturnEffect(fetchFiles);

  // With a.pdf and b.png in the list, the chip for pdf leaves a.pdf. Without a chosen chip nothing
  // matches, and the same fallback shows the whole list.
  const shownFiles = useMemo(() => {
    const extensions = chosen.map(({ key }) => key);
    const matching = attachedFilesList.filter(({ fileName }) =>
      extensions.includes(File.getFileExtension(fileName)),
    );
    // The last file of the chosen kind may be gone, and its chip with it.
    return matching.length === 0 ? attachedFilesList : matching;
  }, [attachedFilesList, chosen]);

  const renderFile = useCallback(
    ({ item: { id, fileName, createdOn } }: { item: MetaFile }) => (
      <AttachmentCard
        fileName={fileName}
        creationDate={createdOn}
        onPress={() => openFileInExternalApp({ fileName, id, isMetaFile }, session, translator)}
        translator={translator.t}
      />
    ),
    [isMetaFile, session, translator],
  );

  // The filter gets the whole list, not the narrowed one: with a single kind left it would hide
  // its chips, and the choice could not be undone. There is no paging here, hence the constant
  // isListEnd.
  return (
    <Screen removeSpaceOnTop>
      <ExtensionFilter files={attachedFilesList} chosen={chosen} onChange={setChosen} />
      <ScrollList<MetaFile>
        data={shownFiles}
        loadingList={loading}
        isListEnd
        hasFailed={hasFailed}
        fetchData={fetchFiles}
        renderItem={renderFile}
        actionList={actionList}
        verticalActions={verticalActions}
        translator={translator.t}
      />
    </Screen>
  );
}
