import {
  FailedReadScreen,
  useDispatch,
  useReadFailure,
  useReadInFront,
  useSelector,
  useTranslator,
} from '@yav/core';
import { Label, Screen } from '@yav/ui';
import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import { InterventionDetailsScreen } from '../details/InterventionDetailsScreen';
import { fetchActiveIntervention } from './interventionSlice';

/** The intervention that the user works on. */
export function ActiveInterventionScreen() {
  const { t } = useTranslator();
  const dispatch = useDispatch();
  const userId = useSelector(({ auth }) => auth.userId);
  const { activeIntervention, loadingActiveIntervention } = useSelector(
    (state) => state.intervention_intervention,
  );
  const { hasFailed, follow } = useReadFailure();
  const [isAnswered, setIsAnswered] = useState(false);

  const search = useCallback(async () => {
    await follow(dispatch(fetchActiveIntervention({ userId })));
    setIsAnswered(true);
  }, [dispatch, follow, userId]);

  useReadInFront(search);

  if (activeIntervention)
    return <InterventionDetailsScreen interventionId={activeIntervention.id} />;
  if (loadingActiveIntervention || !isAnswered) return <Screen loading />;
  // Only the server can say that there is none.
  if (hasFailed) return <FailedReadScreen onRetry={search} />;
  return (
    <Screen removeSpaceOnTop>
      <Label type="success" message={t('Intervention_NoActiveIntervention')} style={styles.label} />
    </Screen>
  );
}

const styles = StyleSheet.create({ label: { width: '90%', alignSelf: 'center' } });
