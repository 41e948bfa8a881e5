import { DateDisplay, type ServerReply, useAnswer, useSelector } from '@yav/core';
import { NumberBubble, useThemeColor } from '@yav/ui';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

type DateSeparatorProps = {
  /** YYYY-MM-DD. */
  title: string;
  /** A search whose reply tells how many records there are of that date. */
  fetchNumberOfItems: (search: {
    date: string;
    userId: number;
  }) => Promise<ServerReply | null | undefined> | null;
  /** Another one counts anew: what has been written. */
  occasion?: unknown;
};

function NumberOfItems({ title, fetchNumberOfItems, occasion }: DateSeparatorProps) {
  const { inverseColor } = useThemeColor();
  const userId = useSelector(({ auth }) => auth.userId);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the occasion asks for the same again.
  const count = useCallback(async () => {
    const reply = userId == null ? null : await fetchNumberOfItems({ date: title, userId });
    return reply?.data?.total ?? 0;
  }, [fetchNumberOfItems, title, userId, occasion]);
  const { answer, hasFailed } = useAnswer(count, { keepsEarlier: true });
  // 0 above the records of a day would contradict them: it waits until their number is known.
  if (answer === undefined && !hasFailed) return null;
  return <NumberBubble number={answer ?? 0} color={inverseColor} style={styles.number} />;
}

/** Stands above the records of one day, with their number on the server. */
export const DateSeparator = (props: DateSeparatorProps) => (
  <View style={styles.row}>
    <DateDisplay date={props.title} />
    <NumberOfItems key={props.title} {...props} />
  </View>
);

const styles = StyleSheet.create({
  row: {
    width: '90%',
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    paddingTop: 8,
  },
  number: { marginLeft: 8 },
});
