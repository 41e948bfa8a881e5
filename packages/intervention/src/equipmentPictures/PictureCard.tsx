import {
  isMetaFile,
  type MetaFile,
  useStoredFileActions,
  useTranslator,
  YAVImage,
} from '@yav/core';
import { CircleButton, useThemeColor } from '@yav/ui';
import { useRef } from 'react';
import {
  Animated,
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';

export type PictureCardProps = {
  /** The stored file. */
  item?: Partial<MetaFile> | null;
  handleDelete: () => void;
  showDeleteIcon?: boolean;
  /** Gets the id of the stored file, at a long press. */
  onSelectImage: (fileId: number) => void;
  style?: StyleProp<ViewStyle>;
};

const LONG_PRESS = 300;
const SHARE_OF_WINDOW = 0.45;

/** Aside and back, twice. */
const SHAKE = [5, 0, 5, 0];

/** A picture; a tap opens it in another app. */
export function PictureCard({
  item,
  handleDelete,
  showDeleteIcon = false,
  onSelectImage,
  style,
}: PictureCardProps) {
  const { t } = useTranslator();
  const { importantColor } = useThemeColor();
  const { openFile } = useStoredFileActions();
  const side = useWindowDimensions().width * SHARE_OF_WINDOW;
  const translateX = useRef(new Animated.Value(0)).current;

  const select = () => {
    if (item?.id == null) return;
    onSelectImage(item.id);
    Animated.sequence(
      SHAKE.map((toValue) =>
        Animated.timing(translateX, { toValue, duration: 100, useNativeDriver: false }),
      ),
    ).start();
  };

  return (
    <Animated.View style={[{ transform: [{ translateX }] }, style]}>
      <Pressable
        accessibilityRole="imagebutton"
        accessibilityLabel={item?.fileName}
        delayLongPress={LONG_PRESS}
        onPress={() => isMetaFile(item) && openFile(item)}
        onLongPress={select}
      >
        <YAVImage
          metaFile={item}
          imageSize={{ width: side, height: side }}
          resizeMode="contain"
          defaultIconSize={side}
        />
      </Pressable>
      {showDeleteIcon && (
        <CircleButton
          isNeutralBackground
          iconName="x-lg"
          size={30}
          color={importantColor}
          accessibilityLabel={t('Intervention_Delete')}
          onPress={handleDelete}
          style={styles.delete}
        />
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ delete: { position: 'absolute', top: -10, right: -5 } });
