/*
 * Shows a camera icon and hands the photo that was taken for it to the caller. A press only
 * dispatches the camera key; the photo comes back later through the hook that is given the same
 * key and onChange. Icons that are mounted together therefore need different keys.
 */
import { Icon, useThemeColor } from '@yav/ui';
import type { StyleProp, ViewStyle } from 'react-native';
import { enableCamera, type Photo } from '../scanning/cameraSlice';
import { useDispatch } from '../store/useDispatch';
import { useTranslator } from '../translations/useTranslator';
import { useTakenPhoto } from './useTakenPhoto';

type PictureIconProps = {
  cameraKey: string;
  onChange: (photo: Photo) => void;
  size?: number;
  style?: StyleProp<ViewStyle>;
};

export function PictureIcon({ cameraKey, onChange, size, style }: PictureIconProps) {
  const colors = useThemeColor();
  const { t } = useTranslator();
  const dispatch = useDispatch();
  useTakenPhoto(cameraKey, onChange);
  return (
    <Icon
      name="camera-fill"
      accessibilityLabel={t('Base_OpenCamera')}
      size={size}
      color={colors.secondaryColor_dark.background}
      style={style}
      touchable
      onPress={() => dispatch(enableCamera(cameraKey))}
    />
  );
}
