import { type StoreAction, useDispatch, usePermitted, useSaveOnce } from '@yav/core';
import { StarScore } from '@yav/ui';
import { useState } from 'react';

type EditableScoreProps = {
  /** Class name of the record: its score is set by those who may write it. */
  model: string;
  score?: number | null;
  write: (score: number) => StoreAction;
};

/** The stars of a record. A press shows at once, and is undone if the server refuses it. */
export function EditableScore({ model, score, write }: EditableScoreProps) {
  const dispatch = useDispatch();
  const { readonly } = usePermitted({ modelName: model });
  const [pressed, setPressed] = useState<number | null>(null);
  const { save } = useSaveOnce(async (newScore: number) => {
    setPressed(newScore);
    const completed = await dispatch(write(newScore));
    setPressed(null);
    return completed;
  });

  return (
    <StarScore
      score={pressed ?? score}
      showMissingStar
      editMode={!readonly}
      onPress={(newScore) => save(newScore)}
    />
  );
}
