import { LabelledValues, type ServerRecord, useTranslator } from '@yav/core';
import { TagList } from '@yav/ui';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type DropdownMembersProps = {
  /** Its name. */
  team?: string | null;
  memberSet?: ServerRecord[] | null;
  style?: StyleProp<ViewStyle>;
};

export function DropdownMembers({ team, memberSet, style }: DropdownMembersProps) {
  const { t } = useTranslator();
  return (
    <View style={[styles.content, style]}>
      <LabelledValues hasColons rows={[['Project_Team', team || '-']]} />
      <TagList
        title={t('Project_Members')}
        tags={memberSet?.map(({ fullName }) => ({ title: fullName }))}
      />
    </View>
  );
}

const styles = StyleSheet.create({ content: { gap: 8 } });
