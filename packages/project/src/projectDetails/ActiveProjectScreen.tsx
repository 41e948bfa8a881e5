import { fetchActiveUser, useDispatch, useIsFocused, useSelector, useTranslator } from '@yav/core';
import { Label, Screen } from '@yav/ui';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { ProjectDetailsScreen } from './ProjectDetailsScreen';

/** The project that the server has the user work on now. */
export function ActiveProjectScreen() {
  const { t } = useTranslator();
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const userId = useSelector(({ auth }) => auth.userId);
  useEffect(() => {
    if (isFocused && userId != null) dispatch(fetchActiveUser(userId));
  }, [dispatch, isFocused, userId]);

  const { user, isUser, loadingUser } = useSelector((state) => state.user);
  if (user.activeProject?.id != null) {
    return <ProjectDetailsScreen projectId={user.activeProject.id} />;
  }
  if (!isUser && loadingUser) return <Screen loading />;
  return (
    <Screen removeSpaceOnTop>
      <Label type="info" message={t('Project_NoActiveProject')} style={styles.label} />
    </Screen>
  );
}

const styles = StyleSheet.create({ label: { width: '90%', alignSelf: 'center' } });
