import { HeaderContainer, Screen } from '@yav/ui';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { SavedFields } from '../store/SavedFields';
import { useUnsavedEntry } from '../store/useUnsavedEntry';
import { useAwaitedRecord } from './awaitedRecord';
import { FieldScrollView } from './FieldScrollView';

type EntryScreenProps = {
  /** The band of the record to which the new one belongs. */
  header?: ReactNode;
  /** Enough is filled in that leaving it is worth a question. */
  isFilled?: boolean;
  /** Pinned under the fields. */
  buttons?: ReactNode;
  children: ReactNode;
};

/** The frame of a screen on which something new is filled in, field by field. */
export function EntryScreen({ header, isFilled = false, buttons, children }: EntryScreenProps) {
  useAwaitedRecord(true);
  useUnsavedEntry(() => isFilled);
  return (
    <SavedFields>
      <Screen removeSpaceOnTop fixedItems={buttons}>
        {header && <HeaderContainer expandableFilter={false} fixedItems={header} />}
        <FieldScrollView style={styles.content}>{children}</FieldScrollView>
      </Screen>
    </SavedFields>
  );
}

const styles = StyleSheet.create({ content: { paddingVertical: 8 } });
