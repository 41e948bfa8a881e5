import { useCallback, useEffect, useRef } from 'react';
import { afterFrame } from '../platform/afterFrame';
import { useStableCallback } from '../utils/hooks';
import { containsText } from '../utils/texts';
import { isValidString } from './isValidString';
import type { SearchPageRequest } from './SearchPageRequest';

const REPEAT_DELAY = 1000;
const FINAL_DELAY = 2000;

type SearchRequests = {
  text: string | null;
  previousText: string | null;
  isSelected: boolean;
  /** May result in false: the server has not answered. */
  fetchData: (request: SearchPageRequest) => unknown;
  /** Called just before a search is sent. */
  onSearch: (text: string | null, isLastSearch: boolean) => void;
  /** Called when the last search has ended: its results are drawn right after. */
  onAnswer: () => void;
};

/**
 * Searches at each change of the text, each second after the first character, and once more when
 * the text has rested. Nothing is searched while a record is chosen.
 */
export function useSearchRequests(field: SearchRequests) {
  const { text, previousText, isSelected, fetchData, onSearch, onAnswer } = field;
  const repeatTimer = useRef<ReturnType<typeof setInterval>>(undefined);
  const finalTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isDrawn = useRef(false);
  const lastSearch = useRef<Promise<unknown>>(undefined);
  const hasFailed = useRef(false);
  const lastAnswered = useRef<{ searchValue: string | null; fetchData: unknown }>(undefined);
  const isSearching = !isSelected && isValidString(text);
  const isFirstCharacter = !isValidString(previousText);

  const search = useStableCallback((isLastSearch: boolean) => {
    if (!isSelected) {
      const searchValue = isValidString(text) ? text : null;
      onSearch(searchValue, isLastSearch);
      const answer = Promise.resolve(fetchData({ page: 0, searchValue })).catch(() => false);
      lastSearch.current = answer;
      void answer.then((isAnswered) => {
        if (lastSearch.current !== answer) return;
        lastSearch.current = undefined;
        hasFailed.current = isAnswered === false;
        lastAnswered.current = { searchValue, fetchData };
        onAnswer();
      });
    }
  });
  const stopRepeating = useCallback(() => clearInterval(repeatTimer.current), []);
  const stopTimers = useCallback(() => {
    clearInterval(repeatTimer.current);
    clearTimeout(finalTimer.current);
  }, []);

  const isUnderWay = useCallback(() => lastSearch.current !== undefined, []);
  const isUnanswered = useCallback(() => !isUnderWay() && hasFailed.current, [isUnderWay]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each change of these is a new search.
  useEffect(() => {
    if (isDrawn.current) {
      search(false);
    } else {
      isDrawn.current = true;
      afterFrame(() => search(false));
    }
  }, [search, text, isSelected, fetchData]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new search starts the wait again.
  useEffect(() => {
    if (isSearching && isFirstCharacter) {
      repeatTimer.current = setInterval(() => search(false), REPEAT_DELAY);
    }
    return stopRepeating;
  }, [search, stopRepeating, text, isSearching, isFirstCharacter, fetchData]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new search starts the wait again.
  useEffect(() => {
    if (isSearching) {
      finalTimer.current = setTimeout(() => {
        stopRepeating();
        search(true);
      }, FINAL_DELAY);
    }
    return () => clearTimeout(finalTimer.current);
  }, [search, stopRepeating, text, isSearching, fetchData]);

  /** Whether a record of the results that are held answers the text as it is now. */
  const isAnswer = useStableCallback((recordText: string) => {
    const answered = lastAnswered.current;
    // Other records are searched by now, of which a text can't tell.
    if (answered?.fetchData !== fetchData) return false;
    const searchedText = isValidString(text) ? text : null;
    return answered.searchValue === searchedText || containsText(recordText, searchedText ?? '');
  });

  return { search, stopRepeating, stopTimers, isUnderWay, isUnanswered, isAnswer };
}
