/*
 * Lists background processes, newest first, narrowed to today or to chosen statuses.
 * useLoaderListener hands over the stored list and renders the screen again when a record changes,
 * while the switch and the chips are local state. Records are filtered by day, sorted as a copy
 * and filtered by status before they become cards.
 */
import {
  ChipSelect,
  HeaderContainer,
  Screen,
  ScrollList,
  ToggleSwitch,
  useThemeColor,
} from '@yav/ui';
import { useEffect, useMemo, useState } from 'react';
import { useTranslator } from '../translations/useTranslator';
import { isToday } from '../values/calendar';
import { filterChip, type SelectedChip } from '../values/lists';
import { getProcessStatusColor } from './getProcessStatusColor';
import { ProcessCard } from './ProcessCard';
import { type ProcessItem, ProcessStatus } from './ProcessItem';
import { processProvider } from './processProvider';
import { useLoaderListener } from './useLoaderListener';

const STATUSES = [
  { key: ProcessStatus.InProgress, titleKey: 'Base_Loader_Status_InProgress' },
  { key: ProcessStatus.Success, titleKey: 'Base_Loader_Status_Success' },
  { key: ProcessStatus.Failed, titleKey: 'Base_Loader_Status_Failed' },
] as const;

/**
 * Work still running counts as today's however long ago it began. A record that was registered but
 * not started has no date and shows up under All alone.
 */
const isOfToday = ({ status, startedDate }: ProcessItem) =>
  status === ProcessStatus.InProgress || (startedDate !== null && isToday(startedDate));

/**
 * The dates are ISO strings in UTC from toISOString, whose text order is their order in time.
 */
const byStartNewestFirst = (left: ProcessItem, right: ProcessItem) =>
  (right.startedDate ?? '').localeCompare(left.startedDate ?? '');

/**
 * The fields go in one by one because ProcessCard is memoised: a new record object with the same
 * values, as after notifyMe, does not draw the card again.
 */
const renderProcess = ({ item }: { item: ProcessItem }) => (
  <ProcessCard
    processKey={item.key}
    name={item.name}
    status={item.status}
    executed={item.executed}
    startedDate={item.startedDate}
    endDate={item.endDate}
    response={item.response}
    onSuccess={item.onSuccess}
    onError={item.onError}
  />
);

export function ProcessListScreen() {
  const translator = useTranslator();
  const themeColors = useThemeColor();
  const { processList } = useLoaderListener();
  const [isTodayOnly, setIsTodayOnly] = useState(true);
  const [selectedStatuses, setSelectedStatuses] = useState<SelectedChip[]>([]);

  // Runs on mount, so a process started while the list is open counts up from 0.
  useEffect(() => processProvider.setNumberUnreadProcess(0), []);

  const shownProcesses = useMemo(() => {
    const processes = isTodayOnly ? processList.filter(isOfToday) : processList;
    // sort works in place, and under All this is the very array processStorage keeps, hence the
    // copy.
    return filterChip([...processes].sort(byStartNewestFirst), selectedStatuses, 'status');
  }, [processList, isTodayOnly, selectedStatuses]);

  // The three keys all have a colour, so the null of getProcessStatusColor does not occur here.
  const statusItems = useMemo(
    () =>
      STATUSES.map(({ key, titleKey }) => ({
        key,
        title: translator.t(titleKey),
        color: getProcessStatusColor(key, themeColors)!,
        isActive: false,
      })),
    [translator, themeColors],
  );

  return (
    <Screen removeSpaceOnTop>
      <HeaderContainer
        expandableFilter={false}
        fixedItems={
          <ToggleSwitch
            leftTitle={translator.t('Base_Loader_Today')}
            rightTitle={translator.t('Base_All')}
            onSwitch={() => setIsTodayOnly((current) => !current)}
          />
        }
        chipComponent={
          <ChipSelect
            mode="multi"
            selectionItems={statusItems}
            onChangeValue={setSelectedStatuses}
          />
        }
      />
      <ScrollList
        data={shownProcesses}
        renderItem={renderProcess}
        isListEnd
        translator={translator.t}
      />
    </Screen>
  );
}
