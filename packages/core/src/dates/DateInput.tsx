import {
  Alert,
  Card,
  getCommonStyles,
  Icon,
  RightIconButton,
  Text,
  useClosedByBack,
  useRevealed,
  useThemeColor,
  useTouchOutside,
} from '@yav/ui';
import { useEffect, useRef, useState } from 'react';
import {
  type HostInstance,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useTranslator } from '../translations/useTranslator';
import { checkNullString } from '../values/texts';
import { DateInputSelection } from './DateInputSelection';
import { DateInputUtils, type DateMode } from './DateInputUtils';

export type DateInputProps = {
  title?: string;
  defaultDate?: Date | null;
  mode?: DateMode;
  /** Offers to clear the date. */
  nullable?: boolean;
  popup?: boolean;
  onDateChange: (date: Date | null) => void;
  readonly?: boolean;
  required?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The date shown: the one being picked while the picker is open, else the one last reported. */
function useDateChoice(defaultDate: Date | null, onDateChange: DateInputProps['onDateChange']) {
  // A list's field stands there for days: without a date, its picker starts with that of today.
  const [openTime, setOpenTime] = useState(() => new Date());
  const [reported, setReported] = useState(defaultDate);
  const [moved, setMoved] = useState<Date | null>(null);
  const [isOpen, setIsOpen] = useState(false);
  const time = defaultDate?.getTime();

  // biome-ignore lint/correctness/useExhaustiveDependencies: the same moment in a new record is no news.
  useEffect(() => {
    setReported(defaultDate);
    setMoved(null);
  }, [time]);

  const close = () => setIsOpen(false);
  const report = (date: Date | null) => {
    setReported(date);
    onDateChange(date);
    close();
  };

  return {
    // A time being typed arrives when the touch that ends it has closed the picker.
    shown: (isOpen && moved) || reported,
    start: reported ?? openTime,
    isOpen,
    open: () => {
      setOpenTime(new Date());
      setMoved(null);
      setIsOpen(true);
    },
    close,
    move: setMoved,
    confirm: () => report(moved ?? reported ?? openTime),
    clear: () => report(null),
  };
}

export function DateInput({
  title,
  defaultDate = null,
  mode = 'datetime',
  nullable = false,
  popup = false,
  onDateChange,
  readonly = false,
  required = false,
  style,
}: DateInputProps) {
  const colors = useThemeColor();
  const I18n = useTranslator();
  const window = useWindowDimensions();
  const choice = useDateChoice(defaultDate, onDateChange);
  const { shown, isOpen, close } = choice;

  const revealed = useRevealed();
  const wrapperRef = useRef<HostInstance>(null);
  const isPanelOpen = isOpen && !popup;
  useTouchOutside(wrapperRef, () => isPanelOpen && close(), { takesPress: isPanelOpen });
  useClosedByBack(isPanelOpen, close);

  const isError = required && shown == null;
  const calmColor = isOpen ? colors.primaryColor : colors.secondaryColor;
  const borderColor = (isError ? colors.errorColor : calmColor).background;
  const selection = (
    <DateInputSelection
      date={choice.start}
      mode={mode}
      nullable={nullable}
      pickerWidth={popup ? window.width * 0.8 : undefined}
      onMove={choice.move}
      onConfirm={choice.confirm}
      onClear={choice.clear}
    />
  );

  return (
    <View ref={wrapperRef} collapsable={false} style={[styles.container, style]}>
      {!checkNullString(title) && <Text style={styles.title}>{title}</Text>}
      <RightIconButton
        title={
          shown
            ? DateInputUtils.formatDate(mode, shown, I18n)
            : DateInputUtils.getDateInputPlaceholder(mode)
        }
        numberOfLines={1}
        adjustsFontSizeToFit
        icon={
          !readonly && (
            <Icon
              name={DateInputUtils.getIconName(mode)}
              color={colors.secondaryColor_dark.background}
            />
          )
        }
        onPress={() => {
          if (!readonly) isOpen ? close() : choice.open();
        }}
        style={[getCommonStyles(colors).filter, styles.field, { borderColor }]}
      />
      {popup ? (
        <Alert
          visible={isOpen}
          title={title}
          translator={I18n.t}
          cancelButtonConfig={{ showInHeader: true, onPress: close }}
        >
          {selection}
        </Alert>
      ) : (
        isOpen && (
          <View {...revealed}>
            <Card style={styles.panel}>{selection}</Card>
          </View>
        )
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { width: '90%', alignSelf: 'center', marginVertical: 4 },
  title: { marginLeft: 8, marginBottom: 4 },
  field: { width: '100%', height: 40, borderWidth: 1, marginHorizontal: 0 },
  panel: { width: '100%', marginHorizontal: 0 },
});
