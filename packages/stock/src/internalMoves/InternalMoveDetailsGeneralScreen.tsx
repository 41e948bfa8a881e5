/*
 * Shows one internal move that is opened by the id in the route. useOpenMove supplies the source,
 * and RecordScreen hands the move to the functions for header, fixed button and content, so these
 * never deal with an absent record.
 */
import { RecordScreen, type ScreenProps, useTranslator } from '@yav/core';
import { NotesCard } from '@yav/ui';
import { MoveHeader } from '../moveLines/MoveHeader';
import { useOpenMove } from '../moveLines/useOpenMove';
import { InternalMoveMovementIndicationCard } from './InternalMoveMovementIndicationCard';
import { InternalMoveRealizeButton } from './InternalMoveRealizeButton';
import { InternalMoveSearchLineContainer } from './InternalMoveSearchLineContainer';
import { internalMoveKind } from './internalMoveKind';

export function InternalMoveDetailsGeneralScreen({
  route: { params },
}: ScreenProps<'InternalMoveDetailsGeneralScreen'>) {
  const { t } = useTranslator();
  // useOpenMove is a hook although it is called among the props: it has to run on each render, so
  // don't move it into a condition or into one of the functions below.
  return (
    <RecordScreen
      source={useOpenMove(internalMoveKind, params.internalMoveId)}
      header={(move) => <MoveHeader move={move} />}
      fixedItems={(move) => <InternalMoveRealizeButton internalMove={move} />}
    >
      {(move) => (
        <>
          <InternalMoveMovementIndicationCard
            from={move.fromStockLocation?.name}
            to={move.toStockLocation?.name}
          />
          <InternalMoveSearchLineContainer move={move} />
          <NotesCard title={t('Stock_NotesOnPreparation')} data={move.pickingOrderComments} />
          <NotesCard title={t('Stock_NotesOnStockMove')} data={move.note} />
        </>
      )}
    </RecordScreen>
  );
}
