import type { ServerRecord } from '@yav/core';
import { useCallback, useRef } from 'react';
import type { EditedEmail, SavedEmail } from './saveWithEmail';

type EditedRecord = { email?: string | null; emailAddress?: ServerRecord | null };

/**
 * Gives what `saveWithEmail` needs of a form's record. After a save that failed halfway, the next one
 * goes on with the address that the server has by then: the record doesn't know it yet.
 */
export function useSavedEmail() {
  const saved = useRef<SavedEmail & { address?: string | null }>(undefined);

  return useCallback(({ email, emailAddress }: EditedRecord): EditedEmail => {
    const id = emailAddress?.id;
    const $version = emailAddress?.$version;
    const isNewer =
      saved.current !== undefined &&
      (id == null || (saved.current.id === id && Number(saved.current.version) > $version));
    return {
      email,
      emailId: isNewer ? saved.current?.id : id,
      emailVersion: isNewer ? saved.current?.version : $version,
      storedEmail: isNewer ? saved.current?.address : emailAddress?.address,
      onEmailSaved: (emailRecord) => {
        saved.current = emailRecord && { ...emailRecord, address: email };
      },
    };
  }, []);
}
