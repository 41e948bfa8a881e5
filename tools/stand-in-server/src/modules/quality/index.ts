/*
 * Puts the quality module together from its definitions, records, translations, services and
 * actions, and says who may do what. Three people may write and one may only read. The key of the
 * action must equal the name that a client sends, as the test does.
 */
import type { ServerModule } from '../../suite/ServerModule.ts';
import { people } from '../base/users.ts';
import { controlEntries } from './controlEntries.ts';
import { controlConformity, controlServices } from './controlServices.ts';
import { definitions } from './definitions.ts';
import { french } from './french.ts';

const { demo, marie, tom, lea } = people;

/** The checks of what was made. */
export const quality: ServerModule = {
  app: 'app-quality',
  installs: ['quality'],
  models: definitions,
  records: controlEntries,
  roles: [
    {
      name: 'Inspector',
      users: [demo, marie, tom],
      rights: { 'com.zolvec.apps.quality.db.*': 'write' },
    },
    {
      name: 'Quality reader',
      users: [lea],
      rights: { 'com.zolvec.apps.quality.db.*': 'read' },
    },
  ],
  french,
  services: controlServices,
  actions: {
    'action-quality-control-entry-line-method-control-conformity': controlConformity,
  },
};
