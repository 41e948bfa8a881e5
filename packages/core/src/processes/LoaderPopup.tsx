import { Alert, Button, Label, Text, useThemeColor } from '@yav/ui';
import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useBlockedApp } from '../screens/useBlockedApp';
import { useNavigation } from '../screens/useNavigation';
import { useTranslator } from '../translations/useTranslator';
import { type ProcessFields, ProcessStatus } from './ProcessItem';
import { processProvider } from './processProvider';

type LoaderPopupProps<Result> = ProcessFields<Result> & {
  /** Each time it turns true, one process starts. */
  start?: boolean;
  /** Leaves the screen after the delay, without asking. */
  autoLeave?: boolean;
  /** Milliseconds during which the screen waits for the process before it offers to leave. */
  timeout?: number;
};

/** Runs a long operation; when it takes its time, the user may leave and be told at the end. */
export function LoaderPopup<Result>({
  start = false,
  autoLeave = false,
  timeout = 1000,
  disabled = false,
  ...fields
}: LoaderPopupProps<Result>) {
  const translator = useTranslator();
  const navigation = useNavigation();
  const themeColors = useThemeColor();
  const [runningKey, setRunningKey] = useState<string | null>(null);
  const [isDelayed, setIsDelayed] = useState(false);
  const [visible, setVisible] = useState(false);
  useBlockedApp(isDelayed);

  const startProcess = useEffectEvent(() => {
    const key = String(Date.now());
    const end = () => {
      setVisible(false);
      setRunningKey((current) => (current === key ? null : current));
    };
    processProvider.registerProcess(key, { ...fields, disabled });
    processProvider.on(key, ProcessStatus.InProgress, () => setRunningKey(key));
    processProvider.on(key, ProcessStatus.Success, end);
    processProvider.on(key, ProcessStatus.Failed, end);
    void processProvider.runProcess(key, translator);
  });

  const leave = () => {
    setVisible(false);
    setIsDelayed(false);
    if (runningKey) processProvider.notifyMe(runningKey);
    navigation.goBack();
  };

  const endDelay = useEffectEvent(() => {
    setIsDelayed(false);
    if (autoLeave) leave();
    else setVisible(true);
  });

  useEffect(() => {
    if (start) startProcess();
  }, [start]);

  useEffect(() => {
    if (!runningKey) return;
    setIsDelayed(true);
    const timer = setTimeout(endDelay, timeout);
    return () => {
      clearTimeout(timer);
      setIsDelayed(false);
    };
  }, [runningKey, timeout]);

  return (
    <Alert visible={visible}>
      <Label
        type="danger"
        iconName="exclamation-triangle-fill"
        message={translator.t('Base_Loader_DoNotCloseTheApp')}
      />
      <View style={styles.progress}>
        <ActivityIndicator size="large" color={themeColors.primaryColor.background} />
        <Text writingType="title">{translator.t('Base_Loader_LoadingInProgress')}</Text>
      </View>
      <Button iconName="check-lg" title={translator.t('Base_Loader_NotifyMe')} onPress={leave} />
    </Alert>
  );
}

const styles = StyleSheet.create({
  progress: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    marginVertical: 16,
  },
});
