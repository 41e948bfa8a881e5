import {
  type ServerRecord,
  type StoreAction,
  usePermitted,
  usePressedValue,
  writeInTurn,
} from '@yav/core';
import { StarScore } from '@yav/ui';

type EditableScoreProps = {
  /** Class name of the record: its score is set by those who may write it. */
  model: string;
  record: ServerRecord;
  score?: number | null;
  write: (score: number, version?: number) => StoreAction;
};

/** The stars of a record. */
export function EditableScore({ model, record, score, write }: EditableScoreProps) {
  const { readonly } = usePermitted({ modelName: model });
  const { shown, press } = usePressedValue(score ?? 0, (newScore) =>
    writeInTurn(model, record, ({ version }) => write(newScore, version)),
  );
  return <StarScore score={shown} showMissingStar editMode={!readonly} onPress={press} />;
}
