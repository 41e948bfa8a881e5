/*
 * Renders the buttons that lead on from the current step of composing an internal move, and
 * nothing where a step offers none. While lines are gathered, the buttons call back to the parent,
 * which owns the step, the lines and the locations. At the destination step the user can return
 * for more lines or realize the move, which is when the collected data goes to createInternalMove.
 */
import { SaveButton, useFinishedFields, usePermitted, useSelector, useTranslator } from '@yav/core';
import { Button, ButtonRow, useThemeColor } from '@yav/ui';
import { MODEL } from '../models/MODEL';
import { InternalMoveCreation } from './InternalMoveCreation';
import type { InternalMoveCreationLine } from './InternalMoveCreationLine';
import { createInternalMove } from './internalMoveSlice';

type InternalMoveCreationButtonsProps = {
  step: number;
  setStep: (step: number) => void;
  fromStockLocation: { id: number } | null;
  lines: InternalMoveCreationLine[];
  toStockLocation: { id: number } | null;
  /**
   * Quantity of the line being validated; at 0 the add button is disabled.
   */
  movedQty: number;
  /** A line is being changed. */
  isEditionMode: boolean;
  addLine: () => void;
  endLines: () => void;
  onRealized?: () => void;
};

const { step: STEP } = InternalMoveCreation;

/** The ways on from the current step of composing an internal move. */
export function InternalMoveCreationButtons({
  step,
  setStep,
  fromStockLocation,
  lines,
  toStockLocation,
  movedQty,
  isEditionMode,
  addLine,
  endLines,
  onRealized,
}: InternalMoveCreationButtonsProps) {
  const { t } = useTranslator();
  const { progressColor } = useThemeColor();
  const { canCreate } = usePermitted({ modelName: MODEL.StockMove });
  const finishFields = useFinishedFields();
  const companyId = useSelector(({ user }) => user.user.activeCompany?.id);

  // The hooks above run before this first return, so their order stays the same whichever step is
  // shown.
  if (step === STEP.validateLine) {
    return (
      <ButtonRow>
        <Button
          title={t(isEditionMode ? 'Base_Save' : 'Base_Add')}
          iconName={isEditionMode ? null : 'plus-lg'}
          color={progressColor}
          width="45%"
          disabled={movedQty === 0}
          onPress={addLine}
          // The number that is still being typed arrives with the press.
          onDisabledPress={() => movedQty > 0 && addLine()}
        />
        <Button
          title={t('Base_Finish')}
          iconName="check-lg"
          width="45%"
          onPress={() => {
            // The current line has to be added before the lines are ended, or finishing would
            // leave it out.
            addLine();
            endLines();
          }}
        />
      </ButtonRow>
    );
  }
  // With no lines yet there is nothing to finish, so this step falls through to the null below, as
  // the origin step does.
  if (step === STEP.addLine && lines.length > 0) {
    return (
      <ButtonRow>
        <Button
          title={t('Base_Finish')}
          iconName="check-lg"
          width="90%"
          onPress={async () => {
            // A product that is typed, and not found yet, is meant to go along.
            if (await finishFields()) endLines();
          }}
        />
      </ButtonRow>
    );
  }
  if (step !== STEP.toStockLocation) return null;

  // Without a destination or the right to create stock moves, only the way back is shown and it
  // widens from 45% to 90%. The null check also covers the read of toStockLocation.id in write,
  // which exists only when this holds.
  const isComplete = toStockLocation !== null && canCreate;
  return (
    <ButtonRow>
      <Button
        title={t('Base_Add')}
        iconName="arrow-left"
        color={progressColor}
        width={isComplete ? '45%' : '90%'}
        onPress={() => setStep(STEP.addLine)}
      />
      {isComplete && (
        <SaveButton
          title={t('Base_Realize')}
          iconName="check"
          width="45%"
          write={() =>
            createInternalMove({
              companyId,
              fromStockLocationId: fromStockLocation?.id,
              toStockLocationId: toStockLocation.id,
              lineItems: lines,
            })
          }
          leave={(navigation) => {
            // The parent is told first, while this screen is still in place; then the navigation
            // returns to the first screen of the stack.
            onRealized?.();
            navigation.popToTop();
          }}
        />
      )}
    </ButtonRow>
  );
}
