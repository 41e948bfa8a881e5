import { checkNullString, useSaveOnce, useTranslator } from '@yav/core';
import { Alert, FormInput } from '@yav/ui';
import { useState } from 'react';

export type RefusalPopupProps = {
  isOpen: boolean;
  /** Refuses for the typed reason; gives the promise of the write. */
  onValidate: (reason: string) => unknown;
  onCancel: () => void;
};

/**
 * Asks why a report is refused. It goes away with the buttons that opened it, once the report no
 * longer waits: after a failure the reason still stands there.
 */
export function RefusalPopup({ isOpen, onValidate, onCancel }: RefusalPopupProps) {
  const { t } = useTranslator();
  const [reason, setReason] = useState<string | null>(null);
  const { save, isSaving } = useSaveOnce(() => onValidate(reason ?? ''));
  return (
    <Alert
      visible={isOpen}
      translator={t}
      cancelButtonConfig={{ onPress: onCancel }}
      confirmButtonConfig={{
        onPress: () => save(),
        disabled: isSaving || checkNullString(reason),
      }}
    >
      <FormInput
        title={t('Hr_ReasonRefusal')}
        defaultValue={reason}
        onChange={setReason}
        multiline
        adjustHeightWithLines
        required
      />
    </Alert>
  );
}
