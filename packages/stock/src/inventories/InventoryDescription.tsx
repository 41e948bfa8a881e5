import { SavedInput, usePermitted, useTranslator } from '@yav/core';
import { NotesCard, Text } from '@yav/ui';
import { StyleSheet } from 'react-native';
import { MODEL } from '../models/MODEL';
import type { InventoryRecord } from './InventoryRecord';
import { modifyDescription } from './inventorySlice';

export function InventoryDescription({ inventory }: { inventory: InventoryRecord }) {
  const { t } = useTranslator();
  const { readonly } = usePermitted({ modelName: MODEL.Inventory });
  const { id: inventoryId, version, description } = inventory;
  if (readonly) return <NotesCard title={t('Base_Description')} data={description} />;

  return (
    <>
      <Text style={styles.title}>{t('Base_Description')}</Text>
      <SavedInput
        key={inventoryId}
        placeholder={t('Base_Description')}
        value={description}
        multiline
        numberOfLines={5}
        write={(text) => modifyDescription({ inventoryId, version, description: text })}
      />
    </>
  );
}

const styles = StyleSheet.create({ title: { marginHorizontal: '5%', marginTop: 8 } });
