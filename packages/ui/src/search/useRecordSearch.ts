import { useCallback, useEffect, useRef, useState } from 'react';
import type { OpenTextListener } from '../inputs/OpenTextListener';
import { useStableCallback } from '../utils/hooks';
import { isValidString } from './isValidString';
import type { SearchPageRequest } from './SearchPageRequest';
import { useLoneAnswer } from './useLoneAnswer';
import { isSameRecord, type KeepRecord, useReplacedRecord } from './useReplacedRecord';
import { useSearchRequests } from './useSearchRequests';

type RecordSearch<T> = {
  objectList?: T[] | null;
  /** The chosen record, or a text to search for. */
  value?: T | string | null;
  /** What a field without a value holds at first. */
  startText?: string | null;
  displayValue: (record: T) => string;
  onChangeValue?: (record: T | null) => void;
  fetchData: (request: SearchPageRequest) => unknown;
  loadingList?: boolean;
  /** A record that alone answers the text is chosen at once. */
  selectLastItem?: boolean;
  changeScreenAfter?: boolean;
  /** The dropdown should open or close. */
  onDropdownChange?: (isOpen: boolean) => void;
  onOpenText?: OpenTextListener;
  onKeepRecord?: KeepRecord<T>;
};

type Texts = { text: string | null; previousText: string | null };

/** The text of a record search field, the searches that it causes and the record that it chooses. */
export function useRecordSearch<T extends object>({
  objectList,
  value = null,
  startText = null,
  displayValue,
  onChangeValue,
  fetchData,
  loadingList = false,
  selectLastItem = true,
  changeScreenAfter = false,
  onDropdownChange,
  onOpenText,
  onKeepRecord,
}: RecordSearch<T>) {
  const [{ text, previousText }, setTexts] = useState<Texts>(() => ({
    text: value ? getText(value, displayValue) : startText,
    previousText: null,
  }));
  const [isSelected, setIsSelected] = useState(Boolean(value));
  const takenText = useRef(value);
  const replacement = useReplacedRecord({ onChangeValue, onKeepRecord });
  const { giveUp, forget, lostTexts } = replacement;

  const setText = useCallback(
    (newText: string | null) => setTexts((texts) => ({ text: newText, previousText: texts.text })),
    [],
  );
  const changeDropdown = useStableCallback(onDropdownChange);

  // Searches go first: a list that arrives together with a new text answers the text before.
  const requests = useSearchRequests({
    text,
    previousText,
    isSelected,
    fetchData,
    onSearch: (...search) => noteSearch(...search),
    onAnswer: () => setTimeout(() => settleTap()),
  });
  const { search, stopRepeating, stopTimers, isUnderWay, isUnanswered, isAnswer } = requests;
  const { noteSearch, forgetSearch, expectNothing } = useLoneAnswer<T>({
    objectList,
    loadingList,
    onLoneAnswer: (record) => {
      if (selectLastItem && !isSelected) {
        changeDropdown(false);
        stopRepeating();
        // Ready for the next scan, also of the same code.
        if (changeScreenAfter) emptyText();
        if (!replacement.settle(record)) onChangeValue?.(record);
      }
    },
    onOtherAnswer: (count) => {
      if (count > 0) giveUp();
      else replacement.settle(null);
    },
  });

  const changeText = useStableCallback((newText: string | null) => {
    if (Array.isArray(objectList) && isValidString(newText)) {
      changeDropdown(true);
    }
    setText(newText);
  });
  const typeText = useStableCallback((newText: string | null) => {
    giveUp();
    changeText(newText);
  });
  const selectRecord = useStableCallback((record: T | null | undefined) => {
    if (record != null) {
      changeDropdown(false);
      setIsSelected(true);
      setTexts((texts) => ({ ...texts, text: changeScreenAfter ? '' : displayValue(record) }));
      onChangeValue?.(record);
    }
  });
  const clear = useStableCallback(() => {
    if (isSelected) {
      // A text that locked the field from its start is searched once the user unlocks it.
      takenText.current = null;
    }
    setIsSelected(false);
    setText('');
    forget();
    onChangeValue?.(null);
  });
  const emptyText = useCallback(
    // An empty field stays as it is: another kind of emptiness would be searched again.
    () => setTexts((texts) => (texts.text ? { ...texts, text: '' } : texts)),
    [],
  );
  const pauseSearch = useCallback(() => {
    stopTimers();
    expectNothing();
  }, [stopTimers, expectNothing]);

  useEffect(() => {
    if (isSelected) {
      forgetSearch();
      forget();
    }
  }, [isSelected, forgetSearch, forget]);

  const searchAgain = useCallback(() => {
    forgetSearch();
    search(true);
  }, [forgetSearch, search]);
  const takeScan = useStableCallback((scannedText: string, before: T | string | null) => {
    if (isSelected) {
      setIsSelected(false);
      replacement.replace(before);
    } else if (scannedText === text) {
      // Scanned again, perhaps because the first search got no answer.
      searchAgain();
    }
    changeText(scannedText);
  });

  // The value may come late (a record that was still being fetched) and is followed, not searched.
  // A text is taken once: the user may go on typing from it.
  useEffect(() => {
    if (isValidString(value)) {
      if (value !== takenText.current) {
        const before = takenText.current;
        takenText.current = value;
        takeScan(value, before);
      }
      return;
    }
    takenText.current = value;
    if (value == null) {
      if (isSelected) {
        clear();
      }
      return;
    }
    const recordText = displayValue(value as T);
    if (isValidString(recordText) && !(isSelected && text === recordText)) {
      setText(recordText);
      setIsSelected(true);
      changeDropdown(false);
    }
  }, [value, displayValue, isSelected, text, takeScan, clear, setText, changeDropdown]);

  // Until the answer is there, a quick tap may have met what was found for the text before: it counts
  // once the record turns out to be an answer, too.
  const tap = useRef<{ record: T; take: (record: T) => void; text: string | null }>(undefined);
  const takeRow = useStableCallback((record: T, take: (record: T) => void) => {
    if (isAnswer(displayValue(record) ?? '')) take(record);
    else tap.current = { record, take, text };
  });
  const settleTap = useStableCallback(() => {
    const settled = tap.current;
    tap.current = undefined;
    if (!settled || isSelected || settled.text !== text) return;
    if (objectList?.some((record) => isSameRecord(record, settled.record))) {
      settled.take(settled.record);
    }
  });

  const isOpenText = !isSelected && isValidString(text);
  const isStillOpen = useStableCallback(() => isOpenText);
  useEffect(() => {
    if (!isOpenText || !onOpenText) return;
    onOpenText(async () => {
      const lostBefore = lostTexts.current;
      // The text was typed without a network, and there may be one by now.
      if (isUnanswered()) searchAgain();
      // An answer chooses a record once it is drawn.
      for (
        let rests = 0;
        rests < MAX_RESTS && isStillOpen();
        rests = isUnderWay() ? 0 : rests + 1
      ) {
        await rest();
      }
      // Whoever saves with a code that finds nothing doesn't mean the record that stays.
      return !isStillOpen() && lostTexts.current === lostBefore;
    });
    return () => onOpenText(null);
  }, [isOpenText, onOpenText, isUnderWay, isUnanswered, searchAgain, isStillOpen, lostTexts]);

  return {
    text,
    isSelected,
    changeText: typeText,
    selectRecord,
    clear,
    emptyText,
    pauseSearch,
    searchAgain,
    takeRow,
  };
}

const MAX_RESTS = 3;
const rest = () => new Promise((resolve) => setTimeout(resolve, 50));

function getText<T>(value: T | string, displayValue: (record: T) => string): string {
  return typeof value === 'string' ? value : displayValue(value);
}
