import { BootstrapIcon, ProgressBar } from '@yav/ui';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ControlEntryHeader } from '../controlEntries/ControlEntryHeader';
import type { ControlEntryRecord } from '../controlEntries/ControlEntryRecord';
import type { ControlEntrySampleLineRecord } from '../sampleLines/controlEntrySampleLineSlice';
import { ControlEntry, type FillingMethod } from './ControlEntry';
import { ControlEntrySampleLineHeader } from './ControlEntrySampleLineHeader';
import type { ProgressData } from './useFormProgress';

/** A lower window has no room for the entry above the fields: it was just on the screen before. */
const LOW_WINDOW = 600;

type ControlEntryFormHeaderProps = {
  controlEntry: ControlEntryRecord;
  /** The line on the screen. */
  line?: ControlEntrySampleLineRecord;
  mode: FillingMethod;
  nbItemInCategory: number;
  nbCategories: number;
  progressData: ProgressData;
};

/** The entry, how far it is, and the line that is being filled. */
export function ControlEntryFormHeader({
  controlEntry,
  line,
  mode,
  nbItemInCategory,
  nbCategories,
  progressData: { topProgressBar, bottomProgressBar },
}: ControlEntryFormHeaderProps) {
  const { height } = useWindowDimensions();
  const icons = ControlEntry.getMethodIcons(mode);
  const drawProgress = (icon: string | undefined, value: number, total: number) => (
    <View style={styles.row}>
      {icon && <BootstrapIcon name={icon} size={20} />}
      <ProgressBar value={value} total={total} showPercent={false} height={18} style={styles.bar} />
    </View>
  );
  return (
    <>
      {height >= LOW_WINDOW && <ControlEntryHeader controlEntry={controlEntry} />}
      {drawProgress(icons?.categoryIcon, topProgressBar, nbCategories)}
      {drawProgress(icons?.subCategoryIcon, bottomProgressBar, nbItemInCategory)}
      {line && <ControlEntrySampleLineHeader line={line} />}
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    width: '90%',
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginVertical: 2,
  },
  bar: { flex: 1, width: undefined },
});
