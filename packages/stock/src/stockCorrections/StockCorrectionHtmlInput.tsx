/*
 * Shows the comments of a correction in an HTML field, locked when `readonly` is set or the
 * correction is validated.
 */
import { useTranslator, useTypes } from '@yav/core';
import { FormHtmlInput } from '@yav/ui';

type StockCorrectionHtmlInputProps = {
  /**
   * Absent for a new correction; that differs from the validated status, so the field stays open.
   */
  status?: number;
  comments?: string | null;
  setComments: (comments: string) => void;
  readonly?: boolean;
};

export function StockCorrectionHtmlInput({
  status,
  comments,
  setComments,
  readonly = false,
}: StockCorrectionHtmlInputProps) {
  const { t } = useTranslator();
  const { StockCorrection } = useTypes();
  return (
    <FormHtmlInput
      title={t('Base_Comment')}
      defaultValue={comments}
      onChange={setComments}
      readonly={readonly || status === StockCorrection?.statusSelect.Validated}
      hideIfNull
    />
  );
}
