import { type StoreAction, usePermitted, usePressedValue } from '@yav/core';
import { StarScore } from '@yav/ui';

type EditableScoreProps = {
  /** Class name of the record: its score is set by those who may write it. */
  model: string;
  score?: number | null;
  write: (score: number) => StoreAction;
};

/** The stars of a record. */
export function EditableScore({ model, score, write }: EditableScoreProps) {
  const { readonly } = usePermitted({ modelName: model });
  const { shown, press } = usePressedValue(score ?? 0, write);
  return <StarScore score={shown} showMissingStar editMode={!readonly} onPress={press} />;
}
