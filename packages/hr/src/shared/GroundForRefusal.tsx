import { checkNullString, type Selection, useTranslator } from '@yav/core';
import { Label } from '@yav/ui';

type GroundForRefusalProps = {
  /** The statuses of this kind of report. */
  statuses?: Partial<Selection>;
  statusSelect?: number | null;
  ground?: string | null;
};

/** Why a report was refused; nothing for any other. */
export function GroundForRefusal({ statuses, statusSelect, ground }: GroundForRefusalProps) {
  const { t } = useTranslator();
  const isRefused = statusSelect != null && statusSelect === statuses?.Refused;
  if (!isRefused || checkNullString(ground)) return null;
  return <Label message={`${t('Hr_GroundForRefusal')} : ${ground}`} />;
}
