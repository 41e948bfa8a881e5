import type { SystemContact } from './contacts';

export async function requestContactsAccess(): Promise<boolean> {
  throw new Error('A browser has no contacts');
}

export const openContactForm = async (_contact: SystemContact): Promise<boolean> => false;
