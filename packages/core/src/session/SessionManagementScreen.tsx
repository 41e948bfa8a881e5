/*
 * Holds the chosen session and three flags that decide which pop-up is open: creation, connection
 * or edition. The session list sets the first two at the start, and the list card sets them later
 * through its callbacks. Choosing a card changes the session that the logo, the connection and the
 * edition all work with. The pop-ups share one error in the auth state, which is cleared when the
 * last of them closes.
 */
import { Screen } from '@yav/ui';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from '../store/useDispatch';
import { clearError } from './authSlice';
import { LogoImage } from './LogoImage';
import { type LoginRouteParams, modeDebug } from './loginPreset';
import { PopupCreateSession } from './PopupCreateSession';
import { PopupEditSession } from './PopupEditSession';
import { PopupSession } from './PopupSession';
import { SessionListCard } from './SessionListCard';
import { useSessions } from './useSessions';
import { VersionText } from './VersionText';

/** The app's first screen: the servers that the user connects to. */
export function SessionManagementScreen({ route }: { route: { params: LoginRouteParams } }) {
  const dispatch = useDispatch();
  const { testInstanceConfig, releaseInstanceConfig, logoFile } = route.params;
  const { sessionList, sessionDefault } = useSessions();
  // The default counts for the first render alone. A default that changes later does not move the
  // user's choice.
  const [session, setSession] = useState(sessionDefault);
  // With nothing to connect to, the screen starts with the creation.
  const [isCreating, setIsCreating] = useState(sessionList.length === 0);
  // Only at the start: later on it would open again for a session just edited or removed.
  const [isConnecting, setIsConnecting] = useState(sessionDefault != null);
  const [isEditing, setIsEditing] = useState(false);

  // Waits until all three are closed: clearing earlier would wipe a message from a pop-up still in
  // view, and not clearing would show it again in the next one.
  useEffect(() => {
    if (!isCreating && !isConnecting && !isEditing) dispatch(clearError());
  }, [dispatch, isCreating, isConnecting, isEditing]);

  // Runs for each new list, not for each render, so the add button can open the creation while
  // sessions exist. Saving the first session changes the list from 0 to 1 entry and closes the
  // pop-up; removing the last one opens it.
  useEffect(() => {
    // The sample session of a demo arrives after the first display: then there is one to open.
    setIsCreating(sessionList.length === 0);
  }, [sessionList]);

  // Both flags must fall. The connection is merely covered while editing, so with `isConnecting`
  // still true it would reappear as soon as the edition closed.
  const closeEdition = () => {
    setIsConnecting(false);
    setIsEditing(false);
  };

  return (
    <Screen removeSpaceOnTop>
      <View style={styles.content}>
        <View style={styles.logo}>
          <LogoImage logoFile={logoFile} url={session?.url} />
        </View>
        <View style={styles.sessions}>
          <SessionListCard
            logoFile={logoFile}
            sessionList={sessionList}
            session={session}
            changeActiveSession={setSession}
            openConnection={() => setIsConnecting(true)}
            openEdition={() => setIsEditing(true)}
            openCreation={() => setIsCreating(true)}
          />
        </View>
        <VersionText />
      </View>
      <PopupCreateSession
        sessionList={sessionList}
        visible={isCreating}
        handleVisibility={setIsCreating}
        showUrlInput
        modeDebug={modeDebug}
        testInstanceConfig={testInstanceConfig}
        releaseInstanceConfig={releaseInstanceConfig}
      />
      <PopupSession
        sessionList={sessionList}
        sessionActive={session}
        popupIsOpen={isConnecting && !isEditing}
        handleClose={() => setIsConnecting(false)}
        showUrlInput
        testInstanceConfig={testInstanceConfig}
      />
      <PopupEditSession
        session={session}
        sessionList={sessionList}
        popupIsOpen={isEditing}
        handleClose={closeEdition}
        showUrlInput
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'space-evenly' },
  logo: { width: '60%', height: '15%' },
  sessions: { width: '100%', height: '65%' },
});
