import {
  createRecordSearch,
  createServerAction,
  createServerSlice,
  type FollowUpContext,
  getActionApi,
  getEqualityCriteria,
  getOwnedValue,
  type MetaFile,
} from '@yav/core';
import { getEquipmentById } from '../equipment/equipmentSlice';
import { MODEL } from '../models/MODEL';

export type EquipmentPictureRecord = { id: number; pictureFile?: Partial<MetaFile> | null };

type PictureOwner = {
  equipmentId: number;
  /** Of the equipment. */
  version?: number;
};
type NewPicture = PictureOwner & { metaFileId: number };
type RemovedPicture = PictureOwner & { pictureId: number };

export const searchEquipmentPicture = createRecordSearch<
  EquipmentPictureRecord,
  { equipmentId?: number; fileId?: number }
>('intervention_equipmentPicture/searchEquipmentPicture', {
  model: MODEL.Picture,
  fieldKey: 'intervention_equipmentPicture',
  owner: { equipmentId: 'equipment.id' },
  getCriteria: ({ fileId }) => getEqualityCriteria({ 'pictureFile.id': fileId }),
  action: 'Intervention_SliceAction_SearchEquipmentPicture',
});

export const searchEquipmentPictureApi = searchEquipmentPicture.request;

/** The same member of the body names the stored file here, and below the picture. */
export const createEquipmentPictureApi = ({ equipmentId, version, metaFileId }: NewPicture) =>
  getActionApi().send({
    url: `/ws/yav/equipment/add-picture/${equipmentId}`,
    method: 'put',
    body: { pictureId: metaFileId, version },
    description: 'create equipment picture',
    matchers: {
      modelName: MODEL.Picture,
      id: equipmentId,
      fields: { pictureId: 'pictureId', version: 'version' },
    },
  });

export const deleteEquipmentPictureApi = ({ equipmentId, version, pictureId }: RemovedPicture) =>
  getActionApi().send({
    url: `/ws/yav/equipment/remove-picture/${equipmentId}`,
    method: 'put',
    body: { pictureId, version },
    description: 'remove equipment picture',
  });

const changeOfPictures = {
  responseOptions: { isArrayResponse: false },
  isWrite: true,
  afterCall: ({ equipmentId }: PictureOwner, { dispatch, getState }: FollowUpContext) => {
    const { intervention_equipmentPicture: held } = getState();
    // The user may look at those of another equipment by now.
    if (getOwnedValue(held, 'equipmentPictureList', equipmentId)) {
      dispatch(searchEquipmentPicture({ equipmentId }));
    }
  },
  // Each change gives the equipment a new version, which the next one has to name.
  readAfter: ({ equipmentId }: PictureOwner, { dispatch }: FollowUpContext) =>
    dispatch(getEquipmentById({ equipmentId })),
} as const;

export const createEquipmentPicture = createServerAction(
  'intervention_equipmentPicture/createEquipmentPicture',
  {
    ...changeOfPictures,
    fetchFunction: createEquipmentPictureApi,
    action: 'Intervention_SliceAction_CreateEquipmentPicture',
  },
);

export const deleteEquipmentPicture = createServerAction(
  'intervention_equipmentPicture/deleteEquipmentPicture',
  {
    ...changeOfPictures,
    fetchFunction: deleteEquipmentPictureApi,
    action: 'Intervention_SliceAction_DeleteEquipmentPicture',
  },
);

export const equipmentPictureReducer = createServerSlice('intervention_equipmentPicture', {
  lists: { equipmentPictureList: { action: searchEquipmentPicture, loading: 'loadingList' } },
});
