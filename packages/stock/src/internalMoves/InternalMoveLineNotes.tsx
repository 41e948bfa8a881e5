/*
 * Shows the notes of a move in an HTML input; each change hands on the text and marks it as not
 * saved.
 */
import { useTranslator, useTypes } from '@yav/core';
import { FormHtmlInput } from '@yav/ui';

type InternalMoveLineNotesProps = {
  /** Of the move: only a draft's notes can be written. */
  status?: number;
  notes?: string | null;
  setNotes?: (notes: string) => void;
  setSaveStatus?: (isSaved: boolean) => void;
  readonly?: boolean;
};

/**
 * Default of both setters, so that a readonly use, as on the line details, can leave them out.
 */
const ignore = () => {};

export function InternalMoveLineNotes({
  status,
  notes,
  setNotes = ignore,
  setSaveStatus = ignore,
  readonly = false,
}: InternalMoveLineNotesProps) {
  const { t } = useTranslator();
  const { StockMove } = useTypes();
  return (
    <FormHtmlInput
      title={t('Stock_NotesOnStockMove')}
      defaultValue={notes}
      onChange={(text) => {
        setNotes(text);
        setSaveStatus(false);
      }}
      readonly={readonly || status !== StockMove?.statusSelect.Draft}
      hideIfNull
    />
  );
}
