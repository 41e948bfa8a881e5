import {
  type ContactData,
  contactProvider,
  getPlainText,
  type ServerRecord,
  useHeaderOptions,
  useNavigation,
  usePermitted,
  useRecordHeader,
  useTranslator,
} from '@yav/core';
import { MODEL } from '../models/MODEL';

type Person = ServerRecord & { simpleFullName?: string | null };

type PersonHeader<T extends Person> = {
  /** Names the screen's header and what the form of a new event is opened with. */
  kind: 'client' | 'contact' | 'lead' | 'prospect';
  model: string;
  /** The one that the store holds for the screen. */
  person?: T | null;
  /** What the phone keeps of the person; it must keep its identity. */
  getContact: (person: T) => ContactData;
};

/** The phone would show the tags of a rich text. */
const withPlainNotes = (contact: ContactData): ContactData => ({
  ...contact,
  notes: getPlainText(contact.notes) || null,
});

/** The header of somebody's details: the tools of the record, a phone contact and an event. */
export function usePersonHeader<T extends Person>({
  kind,
  model,
  person,
  getContact,
}: PersonHeader<T>) {
  const I18n = useTranslator();
  const { navigate } = useNavigation();
  const { canCreate } = usePermitted({ modelName: MODEL.Event });
  const actionID = `crm_${kind}_details`;
  useRecordHeader(actionID, {
    model,
    modelId: person?.id,
    attachedFileScreenTitle: person?.simpleFullName ?? undefined,
  });

  useHeaderOptions(
    actionID,
    () => ({
      actions: [
        {
          key: `${kind}-saveContact`,
          order: 10,
          iconName: 'person-fill-add',
          title: I18n.t('Crm_SaveContact'),
          showInHeader: true,
          onPress: () => person && contactProvider.saveContact(withPlainNotes(getContact(person))),
        },
        {
          key: `${kind}-openEventForm`,
          order: 20,
          iconName: 'calendar-plus-fill',
          title: I18n.t('Crm_CreateEvent'),
          hideIf: !canCreate,
          showInHeader: true,
          onPress: () => person && navigate('EventFormScreen', { [kind]: person }),
        },
      ],
    }),
    [kind, person, getContact, canCreate, I18n, navigate],
  );
}
