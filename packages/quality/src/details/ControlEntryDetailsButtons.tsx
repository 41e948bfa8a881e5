import { SaveButton, usePermitted, useTranslator, useTypes } from '@yav/core';
import type { ControlEntryRecord } from '../controlEntries/ControlEntryRecord';
import { updateControlEntry } from '../controlEntries/controlEntrySlice';
import { MODEL } from '../models/MODEL';

/** Ends an entry, for those who may write it. */
export function ControlEntryDetailsButtons({ controlEntry }: { controlEntry: ControlEntryRecord }) {
  const { t } = useTranslator();
  const { ControlEntry } = useTypes();
  const { readonly } = usePermitted({ modelName: MODEL.ControlEntry });
  if (readonly) return null;
  return (
    <SaveButton
      title={t('Quality_MarkAsCompleted')}
      iconName="check-lg"
      write={() =>
        updateControlEntry({
          controlEntry: {
            id: controlEntry.id,
            version: controlEntry.version,
            statusSelect: ControlEntry?.statusSelect?.Completed,
          },
          controlEntryId: controlEntry.id,
        })
      }
    />
  );
}
