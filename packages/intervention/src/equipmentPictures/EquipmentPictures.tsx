import { SearchListView, useDispatch, usePermitted, useSaveOnce, useStoredList } from '@yav/core';
import { useThemeColor } from '@yav/ui';
import { useCallback, useMemo, useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { EquipmentDetailsHeader } from '../equipment/EquipmentDetailsHeader';
import type { EquipmentRecord } from '../equipment/EquipmentRecord';
import { MODEL } from '../models/MODEL';
import {
  deleteEquipmentPicture,
  type EquipmentPictureRecord,
  equipmentPictureReducer,
} from './equipmentPictureSlice';
import { type PicturePair, PicturesRow } from './PicturesRow';
import { usePictureActions } from './usePictureActions';
import { usePictureSending } from './usePictureSending';

const { equipmentPictureList } = equipmentPictureReducer.places;

const toPairs = (pictures: EquipmentPictureRecord[]): PicturePair[] =>
  pictures.flatMap((item1, index) =>
    index % 2 === 0 ? [{ item1, item2: pictures[index + 1] }] : [],
  );

/** The pictures of an equipment, to look at, add to and remove from. */
export function EquipmentPictures({ equipment }: { equipment: EquipmentRecord }) {
  const { id: equipmentId, version } = equipment;
  const dispatch = useDispatch();
  const { primaryColor } = useThemeColor();
  const { canDelete } = usePermitted({ modelName: MODEL.Picture });
  const [selectedId, setSelectedId] = useState<number | null>(null);
  const sending = usePictureSending(equipment);
  const actions = usePictureActions(sending);
  const { rows, isLoading, isLoadingMore, isListEnd, failedPart } = useStoredList(
    equipmentPictureList,
    equipmentId,
  );
  const pairs = useMemo(() => toPairs(rows), [rows]);
  const owner = useMemo(() => ({ equipmentId }), [equipmentId]);

  const { save: removePicture } = useSaveOnce((pictureId: number) =>
    dispatch(deleteEquipmentPicture({ equipmentId, version, pictureId })),
  );
  const select = useCallback(
    (fileId: number) => {
      if (canDelete) setSelectedId((current) => (current === fileId ? null : fileId));
    },
    [canDelete],
  );
  const renderPair = useCallback(
    ({ item }: { item: PicturePair }) => (
      <PicturesRow
        item={item}
        handleDelete={removePicture}
        selectedImageId={selectedId}
        onSelectImage={select}
      />
    ),
    [removePicture, selectedId, select],
  );

  return (
    <SearchListView<PicturePair>
      list={pairs}
      loading={isLoading}
      moreLoading={isLoadingMore}
      isListEnd={isListEnd}
      failedPart={failedPart}
      sliceFunction={equipmentPictureList.search}
      sliceFunctionData={owner}
      hasSearch={false}
      expandableFilter={false}
      topFixedItems={
        <>
          <EquipmentDetailsHeader equipment={equipment} />
          {sending.isSending && <ActivityIndicator color={primaryColor.background} />}
        </>
      }
      actionList={actions}
      renderListItem={renderPair}
    />
  );
}
