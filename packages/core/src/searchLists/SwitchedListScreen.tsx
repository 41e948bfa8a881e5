import { Screen, ToggleSwitch } from '@yav/ui';
import { type ReactNode, useMemo, useState } from 'react';
import type { TextKey } from '../translations/TextTable';
import { useTranslator } from '../translations/useTranslator';
import { RecordList, type RecordListProps } from './RecordList';

type TitledList = Omit<RecordListProps<any, any>, 'header'> & {
  title: TextKey;
  /** Beside the title: a count, for one. */
  badge?: ReactNode;
};

/** Two lists on one screen, one at a time: the user's own, and those of others. */
export function SwitchedListScreen({ lists }: { lists: readonly [TitledList, TitledList] }) {
  const { t } = useTranslator();
  const [shown, setShown] = useState(0);
  const [left, right] = lists;

  const toggle = useMemo(
    () => (
      <ToggleSwitch
        leftTitle={t(left.title)}
        rightTitle={t(right.title)}
        leftElement={left.badge}
        rigthElement={right.badge}
        defaultActiveSide={shown === 0 ? 'left' : 'right'}
        onSwitch={() => setShown(1 - shown)}
      />
    ),
    [t, left.title, right.title, left.badge, right.badge, shown],
  );
  return (
    <Screen removeSpaceOnTop>
      <RecordList key={shown} {...lists[shown]} header={toggle} />
    </Screen>
  );
}
