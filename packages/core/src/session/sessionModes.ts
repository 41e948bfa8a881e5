import type { TextKey } from '../translations/TextTable';
import type { Session } from './Session';

export type SessionInputValues = Session & { password?: string | null };

export type SessionMode = 'creation' | 'edition' | 'connection' | 'unique';

type Rules = {
  /** The values that the user can change. */
  editable: (keyof SessionInputValues)[];
  hasName: boolean;
  hasPassword: boolean;
  hasDefault: boolean;
  button: TextKey;
};

const LOGIN = 'Base_Connection_Login';

export const SESSION_MODES: Record<SessionMode, Rules> = {
  creation: {
    editable: ['name', 'url', 'username', 'password', 'isDefault'],
    hasName: true,
    hasPassword: true,
    hasDefault: true,
    button: LOGIN,
  },
  edition: {
    editable: ['name', 'url', 'username', 'isDefault'],
    hasName: true,
    hasPassword: false,
    hasDefault: true,
    button: 'Base_Connection_Update',
  },
  connection: {
    editable: ['password'],
    hasName: false,
    hasPassword: true,
    hasDefault: false,
    button: LOGIN,
  },
  unique: {
    editable: ['name', 'url', 'username', 'password', 'isDefault'],
    hasName: false,
    hasPassword: true,
    hasDefault: false,
    button: LOGIN,
  },
};
