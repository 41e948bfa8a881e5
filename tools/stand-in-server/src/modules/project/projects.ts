import type { Row } from '../../suite/ServerModule.ts';
import { people } from '../base/users.ts';

/** Ids of the projects, for the hours, tickets and orders that name them. */
export const projectIds = { electricAssist: 1, cityFleet: 2, newWorkshop: 3 };

const { electricAssist, cityFleet, newWorkshop } = projectIds;

export const projects: Row[] = [
  { id: electricAssist, code: 'ASSIST', name: 'Electric assist kit', assignedTo: people.demo },
  {
    id: cityFleet,
    code: 'FLEET',
    name: 'City fleet of La Rochelle',
    assignedTo: people.marie,
    clientPartner: 5,
  },
  { id: newWorkshop, code: 'SHOP', name: 'New workshop', assignedTo: people.tom },
].map((project) => ({
  company: 1,
  fullName: `${project.code} - ${project.name}`,
  membersUserSet: [people.demo, people.marie, people.tom],
  ...project,
}));
