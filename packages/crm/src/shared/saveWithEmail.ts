import {
  checkNullString,
  getActionApi,
  getFirstData,
  RouterProvider,
  type ServerReply,
  sendInTurn,
} from '@yav/core';

export type SavedEmail = { id: number; version?: number };

/** The e-mail address that a form edits beside its record: for the server it is a record of its own. */
export type EditedEmail = {
  email?: string | null;
  emailId?: number | null;
  emailVersion?: number | null;
  /** What the server has by now. */
  storedEmail?: string | null;
  /** Told what the server has saved while the record itself isn't, and nothing once it is. */
  onEmailSaved?: (email?: SavedEmail) => void;
};

const REST_PATH = '/ws/rest/';
const DONE = 0;

async function postEmail({ email, emailId, emailVersion }: EditedEmail, description: string) {
  const url = (await RouterProvider.get('EmailAddress')) ?? '';
  return getActionApi().send({
    url,
    method: 'post',
    body: { data: { id: emailId, version: emailVersion, address: email } },
    description,
    matchers: {
      modelName: url.replace(REST_PATH, ''),
      id: emailId ?? Date.now(),
      fields: { 'data.address': 'address' },
    },
  });
}

const isSameText = (first?: string | null, second?: string | null) =>
  (first ?? '').trim() === (second ?? '').trim();

/**
 * Saves the e-mail address if it has changed, then the record that has it; nothing of the record if
 * the server refuses the address. `save` gets what links the record to its address.
 */
export function saveWithEmail(
  edited: EditedEmail,
  description: string,
  save: (link: { emailAddress?: { id: number } | null }) => Promise<ServerReply>,
) {
  const { email, emailId, storedEmail } = edited;
  // An address that nobody has any more stays with the server: others may refer to it.
  if (checkNullString(email)) return save(emailId == null ? {} : { emailAddress: null });
  if (emailId != null && isSameText(email, storedEmail)) {
    return save({ emailAddress: { id: emailId } });
  }
  return sendInTurn(
    () => postEmail(edited, description),
    async ({ data }) => {
      const saved: SavedEmail | undefined = getFirstData(data?.data);
      const id = saved?.id ?? emailId;
      edited.onEmailSaved?.(saved);
      const reply = await save(id == null ? {} : { emailAddress: { id } });
      if (reply?.data?.status === DONE) edited.onEmailSaved?.();
      return reply;
    },
  );
}
