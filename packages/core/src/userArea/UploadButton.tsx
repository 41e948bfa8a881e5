/*
 * A button that runs an upload through useSaveOnce and blocks the app until it has ended. What is
 * sent is the caller's business: it passes a function returning a promise.
 */
import { Icon, RightIconButton, useThemeColor } from '@yav/ui';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { useIsAdmin } from '../permissions/useIsAdmin';
import { useBlockedApp } from '../screens/useBlockedApp';
import { useSaveOnce } from '../store/useSaveOnce';

type UploadButtonProps = { title: string; upload: () => Promise<unknown> };

/** Lets an administrator send something to the server; nobody uses the app meanwhile. */
export function UploadButton({ title, upload }: UploadButtonProps) {
  const { width } = useWindowDimensions();
  const { primaryColor, secondaryColor } = useThemeColor();
  const { save, isSaving } = useSaveOnce(upload);
  useBlockedApp(isSaving);

  // useIsAdmin is the last hook called, so returning here leaves the order of hooks unchanged for
  // everyone.
  if (!useIsAdmin()) return null;

  // The arrow function around save() keeps the press event from being passed on as an argument.
  return (
    <RightIconButton
      title={title}
      icon={<Icon name="chevron-right" color={primaryColor.background} />}
      onPress={() => save()}
      style={[styles.button, { width: width * 0.9, borderColor: secondaryColor.background }]}
    />
  );
}

const styles = StyleSheet.create({
  button: { height: 40, marginVertical: 4, borderWidth: 1 },
});
