import {
  isMetaFile,
  PICTURE_LAYOUT,
  type ServerRecord,
  useBinaryImageUri,
  useStoredFileActions,
  useTypeHelpers,
} from '@yav/core';
import { Icon, ObjectCard } from '@yav/ui';
import type { StyleProp, ViewStyle } from 'react-native';
import { MODEL } from '../models/MODEL';

type CatalogCardProps = {
  id?: number;
  version?: number;
  name?: string | null;
  description?: string | null;
  /** The name of the type. */
  category?: string | null;
  catalogueType?: ServerRecord | null;
  /** They give the type its colour. */
  allCatalogType?: ServerRecord[] | null;
  pdfFile?: ServerRecord | null;
  style?: StyleProp<ViewStyle>;
};

/** A catalog in a list. A press opens its file in another app. */
export function CatalogCard({
  id,
  version,
  name,
  description,
  category,
  catalogueType,
  allCatalogType,
  pdfFile,
  style,
}: CatalogCardProps) {
  const getImageUri = useBinaryImageUri();
  const { openFile } = useStoredFileActions();
  const { getItemColorFromIndex } = useTypeHelpers();
  const hasFile = isMetaFile(pdfFile);

  return (
    <ObjectCard
      showArrow={false}
      touchable={hasFile}
      onPress={hasFile ? () => openFile(pdfFile) : undefined}
      style={style}
      image={{
        ...PICTURE_LAYOUT,
        source: getImageUri(id, version, MODEL.Catalog),
      }}
      upperTexts={{
        items: [
          { displayText: name, isTitle: true },
          { displayText: description, hideIfNull: true, numberOfLines: 2 },
        ],
      }}
      sideBadges={{
        items: [
          {
            displayText: category,
            color: getItemColorFromIndex(allCatalogType, catalogueType),
          },
        ],
      }}
      lowerBadges={{
        items: [hasFile && { customComponent: <Icon name="box-arrow-up-right" size={10} /> }],
        fixedOnRightSide: true,
      }}
    />
  );
}
