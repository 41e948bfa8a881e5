import { moment } from '../../suite/dates.ts';
import type { Records } from '../../suite/ServerModule.ts';
import { people } from '../base/users.ts';
import { models } from './models.ts';

const types = { access: 1, advice: 2, document: 3 };
const { demo, marie, tom } = people;

const plan = 7010;
const photo = 7011;

export const notes: Records = {
  [models.MetaFile]: [
    {
      id: plan,
      fileName: 'Wiring of the docks.pdf',
      fileType: 'application/pdf',
      text: ['Wiring of the docks', 'Terminal: fuse 1', 'Docks 1 to 3: fuse 2'],
    },
    { id: photo, fileName: 'Back entrance.png', fileType: 'image/png', drawing: 'accessory' },
  ],
  [models.InterventionNoteType]: [
    { id: types.access, name: 'Way in', attachedFile: false },
    { id: types.advice, name: 'Advice', attachedFile: false },
    { id: types.document, name: 'Document', attachedFile: true },
  ],
  [models.InterventionNote]: [
    {
      partner: 5,
      type: types.access,
      description: 'The key of the depot is with the porter until 18:00.',
      createdBy: marie,
      updatedBy: tom,
      updatedOn: moment(-3),
    },
    { partner: 5, type: types.document, metaFile: plan, createdBy: demo },
    {
      partner: 5,
      type: types.advice,
      description: 'Switch the terminal off for a full minute, else it forgets the docks.',
      createdBy: tom,
    },
    { partner: 1, type: types.document, metaFile: photo, createdBy: demo },
    {
      partner: 1,
      type: types.access,
      description: 'Ring twice: the bell of the workshop is weak.',
      createdBy: marie,
    },
    { partner: 2, type: types.advice, description: 'Closed on Mondays.', createdBy: marie },
    { partner: 3, type: types.access, description: 'Park behind the yard.', createdBy: tom },
  ].map((note, index) => ({ createdOn: moment(-4 - 5 * index), ...note })),
};
