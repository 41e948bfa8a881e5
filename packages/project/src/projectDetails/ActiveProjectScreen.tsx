import {
  FailedReadScreen,
  fetchActiveUser,
  useFollowedRead,
  useSelector,
  useTranslator,
} from '@yav/core';
import { Label, Screen } from '@yav/ui';
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { ProjectDetailsScreen } from './ProjectDetailsScreen';

/** The project that the server has the user work on now. */
export function ActiveProjectScreen() {
  const { t } = useTranslator();
  // Nobody gets here logged out.
  const userId = useSelector(({ auth }) => auth.userId) as number;
  const projectId = useSelector(({ user }) => user.user.activeProject?.id);
  const { isAnswered, hasFailed, refresh } = useFollowedRead(
    useCallback(() => fetchActiveUser(userId), [userId]),
  );

  if (projectId != null) return <ProjectDetailsScreen projectId={projectId} />;
  if (!isAnswered) return <Screen loading />;
  if (hasFailed) return <FailedReadScreen onRetry={refresh} />;
  return (
    <Screen removeSpaceOnTop>
      <Label type="info" message={t('Project_NoActiveProject')} style={styles.label} />
    </Screen>
  );
}

const styles = StyleSheet.create({ label: { width: '90%', alignSelf: 'center' } });
