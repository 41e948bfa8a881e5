import { FormScreen, type FormScreenAction, type RecordPlace, type StoreAction } from '@yav/core';
import { useSavedEmail } from '../shared/useSavedEmail';
import type { EditedPartner } from './createPartnerWrite';
import type { PartnerRecord } from './PartnerRecord';

type PartnerFormScreenProps = {
  formKey: string;
  place: RecordPlace<PartnerRecord | null | undefined>;
  id: number;
  action: Pick<FormScreenAction, 'key' | 'after'> & {
    write: (partner: EditedPartner) => StoreAction;
  };
};

/** Changes a client, prospect or contact, and its e-mail address. */
export function PartnerFormScreen({ action, ...form }: PartnerFormScreenProps) {
  const getSavedEmail = useSavedEmail();
  return (
    <FormScreen<EditedPartner>
      {...form}
      getValue={(partner) => ({ ...partner, email: partner.emailAddress?.address })}
      actions={[
        {
          ...action,
          type: 'update',
          write: (partner) => action.write({ ...partner, ...getSavedEmail(partner) }),
        },
      ]}
    />
  );
}
