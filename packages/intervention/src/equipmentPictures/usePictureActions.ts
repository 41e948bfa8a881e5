import {
  clearPhoto,
  enableCamera,
  type FileUpload,
  handleDocumentSelection,
  useDispatch,
  usePermitted,
  useTakenPhoto,
  useTranslator,
} from '@yav/core';
import type { ScrollListAction } from '@yav/ui';
import { MODEL } from '../models/MODEL';
import type { usePictureSending } from './usePictureSending';

const CAMERA_KEY = 'equipment_createPicture';

/** The buttons above the first picture: choose one, take one, send again what didn't get through. */
export function usePictureActions({
  sendFile,
  sendAgain,
  unsent,
}: ReturnType<typeof usePictureSending>): ScrollListAction[] {
  const { t } = useTranslator();
  const dispatch = useDispatch();
  const { readonly } = usePermitted({ modelName: MODEL.Equipment });
  const { canCreate } = usePermitted({ modelName: MODEL.Picture });

  useTakenPhoto(CAMERA_KEY, ({ name, type, size, base64 }) => {
    dispatch(clearPhoto());
    sendFile({ name, type, size, base64 });
  });

  if (readonly || !canCreate) return [];
  return [
    {
      iconName: 'plus-lg',
      title: t('Intervention_ChoosePhoto'),
      onPress: () =>
        handleDocumentSelection(({ name, type, size, base64 }: FileUpload) =>
          sendFile({ name, type, size, base64 }),
        ),
    },
    {
      iconName: 'camera-fill',
      title: t('Intervention_TakePicture'),
      onPress: () => dispatch(enableCamera(CAMERA_KEY)),
    },
    ...unsent.map((file) => ({
      iconName: 'arrow-clockwise',
      title: `${t('Base_TryAgain')}: ${file.name}`,
      onPress: () => sendAgain(file),
    })),
  ];
}
