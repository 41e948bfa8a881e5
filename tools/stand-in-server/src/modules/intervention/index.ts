import type { ServerModule } from '../../suite/ServerModule.ts';
import { people } from '../base/users.ts';
import { clientPictures, picturedClient } from './clientPictures.ts';
import { contracts } from './contracts.ts';
import { definitions } from './definitions.ts';
import { equipment } from './equipment.ts';
import { french } from './french.ts';
import { interventionServices } from './interventionServices.ts';
import { interventions } from './interventions.ts';
import { models } from './models.ts';
import { notes } from './notes.ts';
import { soldEquipmentServices } from './soldEquipment.ts';
import { surveys } from './surveys.ts';

const { demo, marie, tom, lea } = people;

const files = [equipment, surveys, notes].flatMap((records) => records[models.MetaFile]);

/** The work of the technicians at the clients. */
export const intervention: ServerModule = {
  app: 'app-intervention',
  installs: ['intervention'],
  models: { ...definitions, [models.Partner]: picturedClient },
  records: {
    ...contracts,
    ...equipment,
    ...interventions,
    ...surveys,
    ...notes,
    [models.MetaFile]: [...clientPictures, ...files],
  },
  shortcuts: [{ mobileScreenName: 'DayInterventionsScreen', iconName: 'tools', name: 'Visits' }],
  roles: [
    {
      name: 'Technician',
      users: [demo, marie, tom],
      rights: {
        'com.zolvec.apps.intervention.db.*': 'all',
        'com.zolvec.apps.contract.db.*': 'read',
      },
    },
    {
      name: 'Field service reader',
      users: [lea],
      rights: {
        'com.zolvec.apps.intervention.db.*': 'read',
        'com.zolvec.apps.contract.db.*': 'read',
      },
    },
  ],
  french,
  services: [...interventionServices, ...soldEquipmentServices],
};
