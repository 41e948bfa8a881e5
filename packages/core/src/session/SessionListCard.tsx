/*
 * Lists the sessions as cards under a button that opens the creation of another one. It holds no
 * state: the owner supplies the list and the chosen session, and the cards report presses through
 * the callbacks passed down to them.
 */
import { Icon, useThemeColor } from '@yav/ui';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslator } from '../translations/useTranslator';
import type { Session } from './Session';
import { SessionCard, type SessionCardProps } from './SessionCard';

/**
 * Taken from the card's own props, so a changed callback there shows up here as a type error.
 */
type SessionListCardProps = Pick<
  SessionCardProps,
  'logoFile' | 'changeActiveSession' | 'openConnection' | 'openEdition'
> & {
  /**
   * Without a list, or with an empty one, the add button stands alone.
   */
  sessionList?: Session[];
  session?: Session | null;
  openCreation: () => void;
  handleRemoveSession?: SessionCardProps['handleRemove'];
};

/**
 * The session from the owner is renamed `chosen` to leave `session` for the loop. Cards are
 * compared by id, so a reloaded copy of the chosen session stays active; with none chosen, each
 * card is inactive.
 */
export function SessionListCard({
  sessionList,
  session: chosen,
  openCreation,
  handleRemoveSession,
  ...cardProps
}: SessionListCardProps) {
  const I18n = useTranslator();
  const { primaryColor } = useThemeColor();

  return (
    <View style={styles.container}>
      <Icon
        name="plus-lg"
        size={20}
        touchable
        accessibilityLabel={I18n.t('Base_Connection_CreateSession')}
        onPress={openCreation}
        style={[styles.add, { borderColor: primaryColor.background }]}
      />
      <ScrollView contentContainerStyle={styles.list}>
        {sessionList?.map((session) => (
          <SessionCard
            key={session.id}
            {...cardProps}
            session={session}
            isUnactive={session.id !== chosen?.id}
            handleRemove={handleRemoveSession}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, width: '100%' },
  add: {
    width: 30,
    height: 30,
    borderRadius: 10,
    borderWidth: 1,
    alignSelf: 'flex-end',
    marginRight: '5%',
    marginBottom: 8,
  },
  list: { paddingBottom: 16 },
});
