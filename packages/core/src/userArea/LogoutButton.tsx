/*
 * Logs the user out in steps: writes under way are finished, then unsaved entries lead to a
 * question, and only then is the logout dispatched. Both asynchronous steps go through
 * useSaveOnce, whose flags block the app while either is running.
 */
import { Card, Icon, useThemeColor } from '@yav/ui';
import { StyleSheet } from 'react-native';
import { useConfirmedLoss } from '../forms/useConfirmedLoss';
import { useBlockedApp } from '../screens/useBlockedApp';
import { finishWrites } from '../server/writesUnderWay';
import { logout } from '../session/authSlice';
import { getUnsavedEntries, hasEntries } from '../store/unsavedEntries';
import { useDispatch } from '../store/useDispatch';
import { useSaveOnce } from '../store/useSaveOnce';
import { useTranslator } from '../translations/useTranslator';
import { useUnsavedNames } from './useUnsavedNames';

export function LogoutButton() {
  const dispatch = useDispatch();
  const { t } = useTranslator();
  const { primaryColor } = useThemeColor();
  // Reached in two ways: directly from `finish` when nothing is unsaved, or through confirmLoss as
  // what to do after the question.
  const { save: leave, isSaving: isLeaving } = useSaveOnce(() => dispatch(logout()));
  // The entries are read inside a function, so the check sees those of the moment it runs and not
  // those of this render.
  const { confirmLoss, question } = useConfirmedLoss(
    () => getUnsavedEntries().length > 0,
    useUnsavedNames(),
  );
  // What is under way arrives first: the question is about the rest.
  const { save: finish, isSaving: isFinishing } = useSaveOnce(async () => {
    // Has to be awaited before hasEntries(): looking earlier could ask about entries that are just
    // being saved.
    await finishWrites();
    // The answer is not awaited, so `finish` can end while the question is still open; `isLeaving`
    // then covers the logout itself.
    if (hasEntries()) confirmLoss(leave);
    else await leave();
  });
  useBlockedApp(isLeaving || isFinishing);

  return (
    <>
      {question}
      <Card style={styles.button}>
        <Icon
          name="power"
          size={25}
          color={primaryColor.background}
          touchable
          accessibilityLabel={t('Base_Logout')}
          onPress={finish}
          style={styles.icon}
        />
      </Card>
    </>
  );
}

/**
 * A radius of half the 40-point side makes the card a circle, and the zero paddings leave its
 * whole surface to the icon.
 */
const styles = StyleSheet.create({
  button: {
    width: 40,
    height: 40,
    borderRadius: 20,
    paddingVertical: 0,
    paddingLeft: 0,
    paddingRight: 0,
  },
  icon: { flex: 1 },
});
