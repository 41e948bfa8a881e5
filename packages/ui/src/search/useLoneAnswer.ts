import { useCallback, useEffect, useRef } from 'react';
import { useStableCallback } from '../utils/hooks';
import { hasSameItems } from '../utils/lists';
import { isValidString } from './isValidString';

type LoneAnswer<T> = {
  objectList: T[] | null | undefined;
  loadingList: boolean;
  onLoneAnswer: (record: T) => void;
  /** The text is answered by several records, or by none. */
  onOtherAnswer: (count: number) => void;
};

type Expectation = { listBefore: unknown; isLoading: boolean; isLastSearch: boolean };

/**
 * Reports the record that alone answers the text now in the field: once for a text, and only from
 * a list that came after the search for that text was sent. The list of the search before may well
 * hold one record too, and it would be the wrong one.
 */
export function useLoneAnswer<T>({
  objectList,
  loadingList,
  onLoneAnswer,
  onOtherAnswer,
}: LoneAnswer<T>) {
  const expectation = useRef<Expectation | null>(null);
  const searchedText = useRef<string | null>(null);
  const reportRecord = useStableCallback(onLoneAnswer);
  const reportCount = useStableCallback(onOtherAnswer);

  const noteSearch = useStableCallback((text: string | null, isLastSearch: boolean) => {
    const isNewText = text !== searchedText.current;
    searchedText.current = text;
    if (!isValidString(text)) {
      expectation.current = null;
    } else if (isNewText || expectation.current != null) {
      expectation.current = { listBefore: objectList, isLoading: loadingList, isLastSearch };
    }
  });
  const forgetSearch = useCallback(() => {
    expectation.current = null;
    searchedText.current = null;
  }, []);
  const expectNothing = useCallback(() => {
    expectation.current = null;
  }, []);

  useEffect(() => {
    const expected = expectation.current;
    if (expected == null || !Array.isArray(objectList)) return;
    if (loadingList) {
      expected.isLoading = true;
      return;
    }
    const isNewList = !hasSameItems(objectList, expected.listBefore);
    // The answer may be the very record that was shown before: then the loading alone tells of it.
    if ((isNewList || expected.isLoading) && objectList.length === 1) {
      expectation.current = null;
      reportRecord(objectList[0]);
    } else if (expected.isLoading || (isNewList && expected.isLastSearch)) {
      // The text has been answered: a list that shrinks later (a filter, a refresh) chooses nothing.
      expectation.current = null;
      reportCount(objectList.length);
    }
  }, [objectList, loadingList, reportRecord, reportCount]);

  return { noteSearch, forgetSearch, expectNothing };
}
