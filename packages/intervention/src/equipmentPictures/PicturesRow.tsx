import { StyleSheet, View } from 'react-native';
import type { EquipmentPictureRecord } from './equipmentPictureSlice';
import { PictureCard, type PictureCardProps } from './PictureCard';

/** Two pictures side by side; the last row may have one only. */
export type PicturePair = { item1: EquipmentPictureRecord; item2?: EquipmentPictureRecord };

type PicturesRowProps = Pick<PictureCardProps, 'onSelectImage' | 'style'> & {
  item: PicturePair;
  /** Gets the id of the picture's record. */
  handleDelete: (pictureId: number) => void;
  /** Of the stored file. */
  selectedImageId?: number | null;
};

export const PicturesRow = ({
  item: { item1, item2 },
  handleDelete,
  selectedImageId,
  onSelectImage,
  style,
}: PicturesRowProps) => (
  <View style={[styles.row, style]}>
    {[item1, item2].map(
      (picture) =>
        picture && (
          <PictureCard
            key={picture.id}
            item={picture.pictureFile}
            handleDelete={() => handleDelete(picture.id)}
            showDeleteIcon={selectedImageId != null && picture.pictureFile?.id === selectedImageId}
            onSelectImage={onSelectImage}
          />
        ),
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', margin: 10 },
});
