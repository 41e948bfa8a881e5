import { Screen, ToggleSwitch } from '@yav/ui';
import { type ReactNode, useEffect, useMemo, useState } from 'react';
import type { TextKey } from '../translations/TextTable';
import { useTranslator } from '../translations/useTranslator';
import { RecordList, type RecordListProps } from './RecordList';

type TitledList = Omit<RecordListProps<any, any>, 'header'> & {
  title: TextKey;
  /** Beside the title: a count, for one. */
  badge?: ReactNode;
  /** Reads what the badge tells while the other list is shown; another one (by identity) reads anew. */
  readBadge?: () => void;
};

type Lists = readonly [own: TitledList, others?: TitledList];

/**
 * Two lists on one screen, one at a time: the user's own, and those of others. Who has no part in
 * the others sees his own alone.
 */
export function SwitchedListScreen({ lists }: { lists: Lists }) {
  const { t } = useTranslator();
  const [shown, setShown] = useState(0);
  const [left, right] = lists;

  const readBadge = lists[1 - shown]?.readBadge;
  useEffect(() => readBadge?.(), [readBadge]);

  const { title: leftTitle, badge: leftBadge } = left;
  const { title: rightTitle, badge: rightBadge } = right ?? {};

  const toggle = useMemo(
    () =>
      rightTitle && (
        <ToggleSwitch
          leftTitle={t(leftTitle)}
          rightTitle={t(rightTitle)}
          leftElement={leftBadge}
          rigthElement={rightBadge}
          defaultActiveSide={shown === 0 ? 'left' : 'right'}
          onSwitch={() => setShown(1 - shown)}
        />
      ),
    [t, leftTitle, rightTitle, leftBadge, rightBadge, shown],
  );
  return (
    <Screen removeSpaceOnTop>
      <RecordList key={shown} {...(lists[shown] ?? left)} header={toggle} />
    </Screen>
  );
}
