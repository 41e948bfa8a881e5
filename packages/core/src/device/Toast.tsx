/*
 * Shows the current toast of the shared `toasts` queue as a card and, after a tap, its whole text
 * in an alert. Each mounted `Toast` registers itself there as a host, and only the host in front
 * is handed the toast, so the others draw no card. The alert works from a copy in local state, so
 * it stays open when the toast has ended or another has taken its place.
 */
import { Alert, Icon, ScrollView, Text, useThemeColor } from '@yav/ui';
import { useEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslator } from '../translations/useTranslator';
import { ToastCard } from './ToastCard';
import { type ToastData, toastProvider } from './toastProvider';
import { toasts } from './toasts';

type ToastDetailsProps = ToastData & { onClose: () => void };

/** The whole text of a toast, which may cut it. */
function ToastDetails({ title, message, type, onClose }: ToastDetailsProps) {
  const { errorColor, successColor } = useThemeColor();
  const { t } = useTranslator();
  const isError = type === 'error';
  const accentColor = (isError ? errorColor : successColor).background;

  return (
    <Alert
      visible
      title={title}
      titleStyle={{ color: accentColor }}
      translator={t}
      cancelButtonConfig={{ showInHeader: true, onPress: onClose }}
    >
      <View style={[styles.circle, { borderColor: accentColor }]}>
        <Icon name={isError ? 'x-lg' : 'check-lg'} size={25} color={accentColor} />
      </View>
      <ScrollView>
        <Text>{message}</Text>
      </ScrollView>
    </Alert>
  );
}

/** Where the app's toasts appear: in the pop-up in front, if there is one. A tap opens the whole text. */
export function Toast({ isInPopup = false }: { isInPopup?: boolean }) {
  // The queue compares hosts by identity, so this empty object has to stay the same over all
  // renders. A new one on each render would never equal the one that was registered.
  const [host] = useState(() => ({}));
  const [details, setDetails] = useState<ToastData | null>(null);
  // `getShownIn` returns the stored toast itself or null, so the snapshot keeps its identity until
  // the queue changes, as `useSyncExternalStore` requires.
  const toast = useSyncExternalStore(toasts.register, () => toasts.getShownIn(host));
  // Until this effect has run the host is unknown to the queue and gets null; `addHost` then
  // notifies the subscribers. The function it returns is the cleanup, which hands the toast on to
  // the next host.
  useEffect(() => toasts.addHost(host, { isInPopup }), [host, isInPopup]);

  return (
    <>
      {toast && (
        <ToastCard
          key={toast.key}
          toast={toast}
          isInPopup={isInPopup}
          onPress={() => {
            toast.onPress?.();
            // This has to come before `end`: ending the toast displays the next waiting one, which
            // overwrites the data in `toastProvider`, and the alert would show the wrong text.
            setDetails(toastProvider.getData());
            toasts.end(toast);
          }}
        />
      )}
      {details && <ToastDetails {...details} onClose={() => setDetails(null)} />}
    </>
  );
}

const CIRCLE_SIZE = 50;

const styles = StyleSheet.create({
  circle: {
    width: CIRCLE_SIZE,
    height: CIRCLE_SIZE,
    borderRadius: CIRCLE_SIZE / 2,
    borderWidth: 3,
    alignItems: 'center',
    justifyContent: 'center',
    marginVertical: 8,
  },
});
