import { Button, Card, Icon, Text, useThemeColor } from '@yav/ui';
import { useCallback, useLayoutEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslator } from '../translations/useTranslator';
import { type StopwatchStatus, StopwatchType } from './StopwatchType';
import { Timer } from './Timer';
import { useAppReturn } from './useAppReturn';

const { Ready, InProgress, Paused, Finished, Canceled } = StopwatchType.status;

type TimerState = { status?: StopwatchStatus | null; time?: number | null };

export type StopwatchProps = {
  /** Milliseconds shown at first; each new value replaces the running time. */
  startTime?: number;
  /** Ready when there is none. */
  status?: StopwatchStatus | null;
  /** Asked for the true state when the app comes back to the foreground. */
  getTimerState?: () => TimerState | null | undefined;
  timerFormat: string;
  disable?: boolean;
  disablePlay?: boolean;
  disablePause?: boolean;
  disableStop?: boolean;
  disableCancel?: boolean;
  hideCancel?: boolean;
  onPlay?: () => void;
  onPause?: () => void;
  onStop?: () => void;
  onCancel?: () => void;
  /** Shows the caller's status alone: the buttons change nothing by themselves. */
  useObjectStatus?: boolean;
  /** Takes `status` and `startTime` again when it changes, as after a refused press. */
  refreshKey?: unknown;
  /** To be read from a step away and pressed with gloves on. */
  isBig?: boolean;
  style?: StyleProp<ViewStyle>;
};

const getNoState = (): TimerState => ({});

function useStopwatch({
  startTime = 0,
  status: givenStatus,
  getTimerState = getNoState,
  useObjectStatus = false,
  refreshKey,
}: StopwatchProps) {
  const status = givenStatus ?? Ready;
  const [heldStatus, setHeldStatus] = useState(status);
  const [time, setTime] = useState(startTime);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the key asks for the same value again.
  useLayoutEffect(() => setHeldStatus(status), [status, refreshKey]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the key asks for the same value again.
  useLayoutEffect(() => setTime(startTime), [startTime, refreshKey]);

  useAppReturn(() => {
    const state = getTimerState();
    if (state?.status != null) setHeldStatus(state.status);
    if (state?.time != null) setTime(state.time);
  });

  // A second that ends while the time is being replaced, as after a refused press, is none of the new.
  const addCount = useCallback(
    (count: number, counted: number) =>
      setTime((current) => (current === counted ? current + count : current)),
    [],
  );

  return { status: useObjectStatus ? status : heldStatus, setHeldStatus, time, setTime, addCount };
}

function StopwatchButton({
  icon,
  label,
  disabled,
  isBig,
  onPress,
}: {
  icon: string;
  label: string;
  disabled: boolean;
  isBig: boolean;
  onPress: () => void;
}) {
  const { secondaryColor, secondaryColor_dark } = useThemeColor();
  if (isBig) {
    return (
      <Button
        title={label}
        iconName={icon}
        disabled={disabled}
        onPress={onPress}
        width={null}
        style={styles.bigButton}
      />
    );
  }
  return (
    <Icon
      name={icon}
      size={25}
      color={disabled ? secondaryColor.background_light : secondaryColor_dark.background}
      touchable={!disabled}
      onPress={onPress}
      accessibilityLabel={label}
      style={styles.button}
    />
  );
}

/** Shows how long work has taken, with the buttons that start, pause and end it. */
export function Stopwatch(props: StopwatchProps) {
  const { timerFormat, disable = false, hideCancel = false, isBig = false, style } = props;
  const colors = useThemeColor();
  const I18n = useTranslator();
  const { status, setHeldStatus, time, setTime, addCount } = useStopwatch(props);
  const isRunning = status === InProgress;

  const press = (newStatus: StopwatchStatus, report?: () => void) => () => {
    setHeldStatus(newStatus);
    if (newStatus === Canceled) setTime(0);
    report?.();
  };

  return (
    <Card
      style={[
        styles.card,
        { borderLeftColor: StopwatchType.getStatusBorderColor(status, colors) },
        style,
      ]}
    >
      <View style={styles.line}>
        <Text fontSize={14}>{StopwatchType.getStatus(status, I18n)}</Text>
        <Icon name="stopwatch-fill" size={18} />
      </View>
      <View style={isBig ? styles.bigRows : [styles.line, styles.wrap]}>
        <View style={[styles.buttons, isBig && styles.bigButtons]}>
          {isRunning ? (
            <StopwatchButton
              isBig={isBig}
              icon="pause-fill"
              label={I18n.t('Base_Pause')}
              disabled={disable || props.disablePause === true}
              onPress={press(Paused, props.onPause)}
            />
          ) : (
            <StopwatchButton
              isBig={isBig}
              icon="play-fill"
              label={I18n.t('Base_Start')}
              disabled={disable || props.disablePlay === true || status === Finished}
              onPress={press(InProgress, props.onPlay)}
            />
          )}
          <StopwatchButton
            isBig={isBig}
            icon="power"
            label={I18n.t('Base_Finish')}
            disabled={
              disable || props.disableStop === true || status === Ready || status === Finished
            }
            onPress={press(Finished, props.onStop)}
          />
          {!hideCancel && (
            <StopwatchButton
              isBig={isBig}
              icon="arrow-counterclockwise"
              label={I18n.t('Base_Cancel')}
              disabled={disable || props.disableCancel === true || status === Ready}
              onPress={press(Canceled, props.onCancel)}
            />
          )}
        </View>
        <Timer
          time={time}
          isPaused={!isRunning}
          addCount={addCount}
          timerFormat={timerFormat}
          isBig={isBig}
        />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { borderLeftWidth: 7, width: '90%', alignSelf: 'center' },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  wrap: { flexWrap: 'wrap' },
  buttons: { flexDirection: 'row' },
  // For gloved fingers.
  button: { width: 56, height: 56 },
  // The time above the buttons.
  bigRows: { flexDirection: 'column-reverse', alignItems: 'center' },
  bigButtons: { alignSelf: 'stretch' },
  // Long words fit below the icon.
  bigButton: {
    flex: 1,
    flexDirection: 'column',
    alignSelf: 'stretch',
    minHeight: 76,
    marginHorizontal: 4,
  },
});
