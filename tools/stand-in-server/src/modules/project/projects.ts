/*
 * Holds the project records that the server starts with, and the ids by which other modules name
 * them. Dates are offsets from today, so the projects keep their place in time whenever the server
 * starts: one begun 80 days ago, another that starts in ten days. Each row states what sets it
 * apart, and the mapping at the end of the list fills in the rest. Two projects are parts of
 * others through parentProject.
 */
import { day, moment } from '../../suite/dates.ts';
import type { Row } from '../../suite/ServerModule.ts';
import { people } from '../base/users.ts';
import { categories, priorities, projectStatuses, statuses } from './lists.ts';

/** Ids of the projects, for the hours, tickets and orders that name them. */
export const projectIds = { electricAssist: 1, cityFleet: 2, newWorkshop: 3, repairs: 5003 };

/** Where the statuses of a project's tasks come from. */
const [noStatuses, byProject, byCategory] = [1, 2, 4];

/**
 * The two subprojects have no name here and carry the literal ids 5001 and 5002. The tasks and
 * versions repeat these numbers, so a change of id must be made there too.
 */
const { electricAssist, cityFleet, newWorkshop } = projectIds;
const { demo, marie, tom, lea } = people;
const { planned, inProgress, onHold } = projectStatuses;

/**
 * The mapping puts the defaults first and spreads the row last, so whatever a row states wins,
 * even false or null. The new workshop thus keeps isShowPriority false although the default is
 * true, and the city fleet has sites 1 and 2 in place of site 1 alone. The full name is built from
 * code and name, as in "ASSIST - Electric assist kit".
 */
export const projects: Array<Row & { id: number; code: string; createdOn: string }> = [
  {
    id: electricAssist,
    code: 'ASSIST',
    name: 'Electric assist kit',
    assignedTo: demo,
    projectStatus: inProgress,
    fromDate: day(-80),
    toDate: day(60),
    createdOn: moment(-84),
    description:
      '<p>A motor and a battery that turn <b>any of our city bikes</b> into an electric one, in an hour.</p>',
    customFieldManagementSelect: 'app,project,category',
    isShowPhasesElements: true,
  },
  {
    id: cityFleet,
    code: 'FLEET',
    name: 'City fleet of La Rochelle',
    assignedTo: marie,
    clientPartner: 5,
    projectStatus: inProgress,
    fromDate: day(-50),
    toDate: day(25),
    createdOn: moment(-55),
    description: '<p>120 bicycles, nine docking stations and their upkeep for three years.</p>',
    isBusinessProject: true,
    taskStatusManagementSelect: byCategory,
    toInvoice: true,
    isInvoicingExpenses: true,
    priceList: 2,
    siteSet: [1, 2],
    customFieldManagementSelect: 'app',
    soldTime: 320,
    turnover: 148_000,
    invoiced: 59_200,
  },
  {
    id: newWorkshop,
    code: 'SHOP',
    name: 'New workshop',
    assignedTo: tom,
    projectStatus: planned,
    fromDate: day(10),
    toDate: null,
    createdOn: moment(-20),
    description: null,
    taskStatusManagementSelect: noStatuses,
    isShowPriority: false,
    isShowTaskCategory: false,
    isShowSection: false,
  },
  {
    id: 5001,
    code: 'ASSIST-BAT',
    name: 'Battery pack',
    assignedTo: tom,
    parentProject: electricAssist,
    projectStatus: onHold,
    fromDate: day(-30),
    toDate: day(40),
    createdOn: moment(-35),
  },
  {
    id: 5002,
    code: 'FLEET-DOCK',
    name: 'Docking stations',
    assignedTo: marie,
    clientPartner: 5,
    parentProject: cityFleet,
    projectStatus: inProgress,
    fromDate: day(-20),
    toDate: day(15),
    createdOn: moment(-25),
    isBusinessProject: true,
    toInvoice: true,
  },
  {
    id: projectIds.repairs,
    code: 'SERVICE',
    name: 'Repairs for clients',
    assignedTo: tom,
    projectStatus: inProgress,
    fromDate: day(-300),
    toDate: null,
    createdOn: moment(-300),
    toInvoice: true,
  },
].map((project) => ({
  company: 1,
  currency: 1,
  fullName: `${project.code} - ${project.name}`,
  isBusinessProject: false,
  membersUserSet: [demo, marie, tom, lea],
  team: 1,
  siteSet: [1],
  taskStatusManagementSelect: byProject,
  projectTaskStatusSet: Object.values(statuses),
  projectTaskPrioritySet: Object.values(priorities),
  projectTaskCategorySet: Object.values(categories),
  isShowPriority: true,
  isShowTaskCategory: true,
  isShowProgress: true,
  isShowSection: true,
  manageTimeSpent: true,
  ...project,
}));
