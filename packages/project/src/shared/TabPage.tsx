import { RecordScrollView, type StoredRecord } from '@yav/core';
import { HeaderContainer } from '@yav/ui';
import type { ReactNode } from 'react';

type TabPageProps = {
  header: ReactNode;
  /** What is read again when the page is pulled down; absent where the content scrolls itself. */
  source?: Pick<StoredRecord<unknown>, 'isReading' | 'refresh'>;
  children: ReactNode;
};

/** One of the pages behind a bottom bar, below the band that names their record. */
export const TabPage = ({ header, source, children }: TabPageProps) => (
  <>
    <HeaderContainer expandableFilter={false} fixedItems={header} />
    {source ? <RecordScrollView source={source}>{children}</RecordScrollView> : children}
  </>
);
