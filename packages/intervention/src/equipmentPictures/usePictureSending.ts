import {
  createFileSenders,
  type Dispatch,
  type FileUpload,
  isDone,
  perSession,
  type StoreState,
  useDispatch,
  useFileSession,
} from '@yav/core';
import { useSyncExternalStore } from 'react';
import type { EquipmentRecord } from '../equipment/EquipmentRecord';
import {
  createEquipmentPicture,
  searchEquipmentPicture,
  searchEquipmentPictureApi,
} from './equipmentPictureSlice';

const getSender = createFileSenders();

/** By equipment. The store may hold another one when the next picture is there. */
const getVersions = perSession(() => new Map<number, number | undefined>());

/** Each picture gives the equipment a new version, which the next one has to name. */
const addPicture =
  ({ id: equipmentId, version }: EquipmentRecord, metaFileId: number) =>
  async (dispatch: Dispatch, getState: () => StoreState) => {
    const versions = getVersions();
    const { equipment } = getState().intervention_equipment;
    const held = equipment?.id === equipmentId ? equipment.version : undefined;
    const newest = Math.max(version ?? 0, held ?? 0, versions.get(equipmentId) ?? 0);
    const added = await dispatch(
      createEquipmentPicture({ equipmentId, version: newest, metaFileId }),
    );
    versions.set(equipmentId, added.payload?.version);
    return isDone(added);
  };

/** Stores pictures of an equipment. One that doesn't get through is kept, to be sent again. */
export function usePictureSending(equipment: EquipmentRecord) {
  const dispatch = useDispatch();
  const session = useFileSession();
  const sender = getSender(equipment.id);
  const pictures = useSyncExternalStore(sender.subscribe, sender.getFiles);

  return {
    isSending: pictures.some(({ hasFailed }) => !hasFailed),
    unsent: pictures.filter(({ hasFailed }) => hasFailed).map(({ file }) => file),
    sendFile: (file: FileUpload) =>
      sender.send(file, {
        session,
        attach: ({ id }) => dispatch(addPicture(equipment, id)),
        isAttached: async ({ id: fileId }) => {
          const equipmentId = equipment.id;
          const reply = await searchEquipmentPictureApi({ equipmentId, fileId });
          const isThere = Boolean(reply?.data?.data?.length);
          if (isThere) void dispatch(searchEquipmentPicture({ equipmentId }));
          return isThere;
        },
      }),
    sendAgain: (file: FileUpload) => sender.sendAgain(file),
  };
}
