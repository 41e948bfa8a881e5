import { Icon, useThemeColor } from '@yav/ui';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslator } from '../translations/useTranslator';

type CameraToolsProps = {
  isFlashOn: boolean;
  /** Left out when there is no other camera. */
  onSwitchSide?: () => void;
  /** Left out when the camera has no flash. */
  onToggleFlash?: () => void;
  onClose: () => void;
  style?: StyleProp<ViewStyle>;
};

/** The column of round buttons over the camera's picture. */
export function CameraTools({
  isFlashOn,
  onSwitchSide,
  onToggleFlash,
  onClose,
  style,
}: CameraToolsProps) {
  const colors = useThemeColor();
  const { t } = useTranslator();
  const flashColor = isFlashOn ? colors.primaryColor.background : colors.backgroundColor;

  const renderTool = (name: string, label: string, onPress?: () => void, color?: string) =>
    onPress && (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={label}
        hitSlop={4}
        onPress={onPress}
        style={styles.tool}
      >
        <Icon name={name} size={20} color={color ?? colors.backgroundColor} />
      </Pressable>
    );

  return (
    <View style={[styles.column, style]}>
      {renderTool('camera-fill', t('Base_SwitchCamera'), onSwitchSide)}
      {renderTool('lightning-fill', t('Base_Flash'), onToggleFlash, flashColor)}
      {renderTool('x-lg', t('Base_Close'), onClose)}
    </View>
  );
}

const SIZE = 40;

const styles = StyleSheet.create({
  column: { gap: 16 },
  tool: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(140, 140, 140, 0.5)',
  },
});
