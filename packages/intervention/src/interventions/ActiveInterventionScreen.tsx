/*
 * Looks for the intervention under way of the signed-in user and shows its details. The read puts
 * its result in the store, and the screen renders from there, so a record that is already known
 * appears without waiting for the answer.
 */
import { FailedReadScreen, useFollowedRead, useSelector, useTranslator } from '@yav/core';
import { Label, Screen } from '@yav/ui';
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { InterventionDetailsScreen } from '../details/InterventionDetailsScreen';
import { fetchActiveIntervention } from './interventionSlice';

/** The intervention that the user works on. */
export function ActiveInterventionScreen() {
  const { t } = useTranslator();
  const userId = useSelector(({ auth }) => auth.userId);
  const { activeIntervention } = useSelector((state) => state.intervention_intervention);
  // The callback keeps its identity until the user changes; a new function on each render would
  // look like a new read to follow.
  const { isAnswered, hasFailed, refresh } = useFollowedRead(
    useCallback(() => fetchActiveIntervention({ userId }), [userId]),
  );

  // The order matters: a known record wins over loading and failure, and the message that nothing
  // is active comes last, once an answer has arrived without an error.
  if (activeIntervention)
    return <InterventionDetailsScreen interventionId={activeIntervention.id} />;
  if (!isAnswered) return <Screen loading />;
  if (hasFailed) return <FailedReadScreen onRetry={refresh} />;
  return (
    <Screen removeSpaceOnTop>
      <Label type="success" message={t('Intervention_NoActiveIntervention')} style={styles.label} />
    </Screen>
  );
}

const styles = StyleSheet.create({ label: { width: '90%', alignSelf: 'center' } });
