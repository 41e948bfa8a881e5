import { type ObjectFieldSchema, schemaContructor } from '@yav/core';

const { array, boolean, number, object, string, subObject } = schemaContructor;

const references = () => array().of(subObject());

const mainAddress = subObject('fullName', {
  addressL4: string(),
  addressL7Country: subObject('symbol'),
  city: subObject('name'),
  zip: string(),
});

const taskInList = {
  name: string(),
  fullName: string(),
  assignedTo: subObject(),
  status: subObject(),
  priority: subObject(),
  progress: number(),
  taskDeadline: string(),
  projectTaskCategory: subObject(),
  projectTaskSection: subObject(),
  targetVersion: subObject('title'),
  taskDate: string(),
  taskEndDate: string(),
};

/** What the searches and fetches of each field key ask the server for. */
export const project_modelAPI: Record<string, ObjectFieldSchema> = {
  project_project: object({
    createdOn: string(),
    projectStatus: subObject('name'),
    fullName: string(),
    name: string(),
    code: string(),
    clientPartner: subObject('name', { picture: subObject(), partnerSeq: string(), mainAddress }),
    contactPartner: subObject('name', {
      picture: subObject(),
      jobTitleFunction: subObject('name'),
      simpleFullName: string(),
      fixedPhone: string(),
      mobilePhone: string(),
      partnerSeq: string(),
    }),
    company: subObject('name'),
    assignedTo: subObject('fullName'),
    parentProject: subObject('fullName', {
      name: string(),
      code: string(),
      company: subObject('name'),
      assignedTo: subObject('fullName'),
      projectStatus: subObject(),
      parentProject: subObject('fullName'),
      clientPartner: subObject('name', {
        picture: subObject(),
        jobTitleFunction: subObject(),
        mainAddress,
      }),
    }),
    isBusinessProject: boolean(),
    fromDate: string(),
    toDate: string(),
    siteSet: references(),
    description: string(),
    team: subObject('name'),
    membersUserSet: references(),
    toInvoice: boolean(),
    isInvoicingExpenses: boolean(),
    isInvoicingPurchases: boolean(),
    currency: subObject('symbol', { name: string() }),
    priceList: subObject('title'),
    taskStatusManagementSelect: number(),
    projectTaskStatusSet: references(),
    isShowPriority: boolean(),
    projectTaskPrioritySet: references(),
    projectTaskCategorySet: references(),
    isShowPhasesElements: boolean(),
    isShowTaskCategory: boolean(),
    isShowProgress: boolean(),
    isShowSection: boolean(),
    manageTimeSpent: boolean(),
  }),
  project_projectTask: object({
    ...taskInList,
    parentTask: subObject('name', { fullName: string() }),
    project: subObject('name', {
      code: string(),
      projectStatus: subObject(),
      customFieldManagementSelect: string(),
      manageTimeSpent: boolean(),
    }),
    tagSet: references(),
    spentTime: number(),
    description: string(),
    internalDescription: string(),
    ticketNumber: string(),
  }),
  project_projectStatus: object({ name: string(), isCompleted: boolean() }),
  project_projectPriority: object({ name: string() }),
  project_taskStatus: object({ name: string(), defaultProgress: number() }),
  project_projectTaskLink: object({
    projectTaskLinkType: subObject(),
    relatedTask: subObject(undefined, {
      ...taskInList,
      parentTask: subObject('name'),
      project: subObject('name', {
        projectStatus: subObject(),
        customFieldManagementSelect: string(),
      }),
    }),
  }),
  project_timesheetLine: object({
    project: subObject(),
    projectTask: subObject(),
    site: subObject(),
    product: subObject('fullName'),
    date: string(),
    duration: number(),
    hoursDuration: number(),
    toInvoice: boolean(),
    comments: string(),
  }),
  project_Tag: object({ name: string(), colorSelect: string() }),
  project_projectVersion: object({ title: string() }),
  project_projectTaskCategory: object({ name: string(), projectTaskStatusSet: references() }),
  project_projectTaskSection: object({ name: string() }),
  // One more field of the logged user.
  auth_user: object({ activeProject: subObject() }),
};
