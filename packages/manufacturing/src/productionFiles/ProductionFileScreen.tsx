/*
 * Lists the production files of one process line, as large or small cards. Both tables read the
 * same place in the store and differ only in their card, so the switch changes the drawing and
 * leaves the search as it is.
 */
import {
  type RecordCardProps,
  RecordListScreen,
  type RecordListTable,
  type ScreenProps,
  useNoOpening,
  useTranslator,
} from '@yav/core';
import { ToggleSwitch } from '@yav/ui';
import { type ComponentType, memo, useState } from 'react';
import { ProductionFileLargeCard } from './ProductionFileLargeCard';
import { ProductionFileSmallCard } from './ProductionFileSmallCard';
import { type ProductionFileRecord, productionFileReducer } from './productionFileSlice';

/**
 * Call this outside of components: `memo` gives a new component type at each call, and React would
 * mount the rows again if that happened while rendering.
 */
const createTable = (
  FileCard: ComponentType<ProductionFileRecord>,
): RecordListTable<ProductionFileRecord> => ({
  place: productionFileReducer.places.productionFileList,
  Card: memo(({ record }: RecordCardProps<ProductionFileRecord>) => <FileCard {...record} />),
  useOpening: useNoOpening,
});

const LARGE_FILES = createTable(ProductionFileLargeCard);
const SMALL_FILES = createTable(ProductionFileSmallCard);

/** What the workers are told and shown about a step of the process. */
export function ProductionFileScreen({ route }: ScreenProps<'ProductionFileScreen'>) {
  const { t } = useTranslator();
  // Kept in the component, so a newly mounted screen starts with the large cards.
  const [isLarge, setIsLarge] = useState(true);
  return (
    <RecordListScreen
      table={isLarge ? LARGE_FILES : SMALL_FILES}
      search={{ prodProcessLineId: route.params?.prodProcessLineId }}
      header={
        <ToggleSwitch
          leftTitle={t('Base_Large')}
          rightTitle={t('Base_Small')}
          onSwitch={() => setIsLarge(!isLarge)}
        />
      }
    />
  );
}
