/*
 * Saves a contact through the phone's own form, in a fixed order: the first name is checked,
 * access is asked for, and only then is the data converted and the form opened. Each outcome shows
 * one toast, and true is returned only after the form reports a save. Failures on the way become
 * false and never reach the caller as a rejection.
 */
import { openContactForm, requestContactsAccess } from '../platform/contacts';
import { type ContactData, parseContactData } from './parseContactData';
import { showDeviceToast } from './showDeviceToast';

export enum PermissionResult {
  DENIED = 'denied',
  GRANTED = 'granted',
}

class ContactProvider {
  /** Offers the contact in the phone's own form; true when the user has saved it. */
  async saveContact(data: ContactData): Promise<boolean> {
    try {
      // Thrown so that the `catch` below reports it like other failures; null data and an empty
      // first name both end here.
      if (!data?.firstName) throw new Error('Required contact data is missing.');

      if ((await this._getContactsPermission()) === PermissionResult.DENIED) {
        this._showToast('error', 'Contacts permission denied.');
        return false;
      }
      const contact = parseContactData(data);
      if (!(await openContactForm(contact))) {
        this._showToast('error', 'Contact addition was canceled.');
        return false;
      }
      this._showToast('success', `Contact ${contact.givenName} added successfully.`);
      return true;
    } catch (failure) {
      this._showToast('error', `Error adding contact: ${failure}`);
      return false;
    }
  }

  async _getContactsPermission(): Promise<PermissionResult> {
    try {
      return (await requestContactsAccess()) ? PermissionResult.GRANTED : PermissionResult.DENIED;
    } catch (failure) {
      console.error('Error requesting contacts permission:', failure);
      // A request that fails counts as a refusal, so the user then reads that permission was
      // denied, and the cause is found only in the console.
      return PermissionResult.DENIED;
    }
  }

  _showToast(type: 'success' | 'error', text: string) {
    showDeviceToast(type, type === 'success' ? 'Success' : 'Error', text);
  }
}

export const contactProvider = new ContactProvider();
