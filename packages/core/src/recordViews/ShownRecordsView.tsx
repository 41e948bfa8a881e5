import { useThemeColor } from '@yav/ui';
import type { ReactNode } from 'react';
import { ActivityIndicator } from 'react-native';
import { FailedRead } from '../screens/FailedReadScreen';
import type { ShownRecords } from '../screens/useShownRecords';

type ShownRecordsViewProps<Row> = {
  source: ShownRecords<Row>;
  children: (rows: Row[]) => ReactNode;
};

/** Nothing there, not there yet and not to be had look different. */
export function ShownRecordsView<Row>({ source, children }: ShownRecordsViewProps<Row>) {
  const { primaryColor } = useThemeColor();
  if (source.hasFailed) return <FailedRead onRetry={source.refresh} />;
  if (source.isLoading) return <ActivityIndicator color={primaryColor.background} />;
  return children(source.rows);
}
