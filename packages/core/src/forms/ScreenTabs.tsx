import { BottomBar } from '@yav/ui';
import type { ComponentProps } from 'react';
import { useConfirmedScreenLoss } from './useConfirmedLoss';

/** The tabs below a screen. A form on one of them isn't left for another without a question. */
export function ScreenTabs(props: Omit<ComponentProps<typeof BottomBar>, 'onLeave'>) {
  const { confirmLoss, question } = useConfirmedScreenLoss();
  return (
    <>
      {question}
      <BottomBar {...props} onLeave={confirmLoss} />
    </>
  );
}
