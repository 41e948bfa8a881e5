/*
 * The user's home screen: the profile card, the shortcuts and the dashboards in one scrolled
 * column. On opening, it fetches the user and the list of languages, and pulling to refresh
 * fetches the user again. If no user results, a popup offers the same fetch as a retry.
 */
import { Screen, ScrollView } from '@yav/ui';
import { type ReactNode, useCallback, useEffect, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { DashboardsCard } from '../dashboards/DashboardsCard';
import { PopupApplicationInformation } from '../session/PopupApplicationInformation';
import { useDispatch } from '../store/useDispatch';
import { useSelector } from '../store/useSelector';
import { fetchLocalizations } from './localizationSlice';
import { ShortcutsCard } from './ShortcutsCard';
import { UserCard } from './UserCard';
import { useDefaultValuesOfUser } from './useDefaultValuesOfUser';
import { fetchActiveUser } from './userSlice';

type UserScreenProps = {
  /** Shown at the bottom of the user's card. */
  children?: ReactNode;
};

export function UserScreen({ children }: UserScreenProps) {
  const dispatch = useDispatch();
  const userId = useSelector((state) => state.auth.userId);
  // True only once no load is running, so the popup does not appear while the user is still being
  // fetched.
  const hasNoUser = useSelector(({ user }) => !user.isUser && !user.loadingUser);
  // Undefined until the mobile settings arrive or when they leave it out; the shortcuts then stand
  // in one line.
  const isOneLineShortcut = useSelector(
    (state) => state.appConfig.mobileSettings?.isOneLineShortcut,
  );

  useDefaultValuesOfUser();

  const fetchUser = useCallback(() => {
    // For a moment, the screen outlives the session.
    if (userId != null) dispatch(fetchActiveUser(userId));
  }, [dispatch, userId]);

  // Runs on mount and again when the user id changes, because fetchUser is renewed with it. The
  // languages need the same check of the id as the user does.
  useEffect(() => {
    fetchUser();
    if (userId != null) dispatch(fetchLocalizations());
  }, [dispatch, fetchUser, userId]);

  // Memoized so that the ScrollView receives the same object until fetchUser changes. `loading` is
  // fixed at false, so a fetch under way is not reported through it.
  const refresh = useMemo(() => ({ loading: false, fetcher: fetchUser }), [fetchUser]);

  return (
    <Screen removeSpaceOnTop>
      <ScrollView refresh={refresh}>
        <UserCard style={styles.card}>{children}</UserCard>
        <ShortcutsCard horizontal={isOneLineShortcut ?? true} style={styles.card} />
        <DashboardsCard />
      </ScrollView>
      <PopupApplicationInformation
        visible={hasNoUser}
        textKey="User_NoAppUser"
        onRefresh={fetchUser}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ card: { marginBottom: 10 } });
