/** How a user gets to a list, a details screen and a form of each module, in the sample data. */
export type ModuleJourney = {
  module: string;
  menu: string;
  /** Of the list, unless the menu's. */
  title?: string;
  /** A text of the first row: a press on it opens the record. */
  row: string;
  /** What the details show then, unless the same text. */
  details?: string;
  form?: {
    /** What is pressed one after the other; the last opens the form. */
    presses: string[];
    /** The title or placeholder of its first field: the rest follows while the user reads. */
    shows: string;
    /** Opened from the list, not from the details. */
    isInList?: boolean;
  };
};

export const MODULE_JOURNEYS: ModuleJourney[] = [
  {
    module: 'Stock',
    menu: 'Supplier arrival',
    row: 'ARR00031',
    form: { presses: ['Add a line'], shows: 'Product or tracking number' },
  },
  // Its entries are made on the details screens: it has no form.
  { module: 'Manufacturing', menu: 'Manufacturing order', row: 'MO00104' },
  {
    module: 'CRM',
    menu: 'Leads',
    row: 'Léo Robin',
    form: { presses: ['Edit'], shows: 'Civility' },
  },
  {
    module: 'Helpdesk',
    menu: 'My tickets',
    row: 'Ticket n° T00001',
    details: 'T00001',
    form: { presses: ['Edit'], shows: 'Subject' },
  },
  {
    module: 'Human ressources',
    menu: 'Expenses',
    row: 'EXP00001',
    details: 'Expense n° EXP00001',
    form: { presses: ['New expense line'], shows: 'Active company' },
  },
  {
    module: 'Quality',
    menu: 'Control entries',
    row: 'Frames 54 cm',
    form: { presses: ['Frames 54 cm - 1'], shows: 'Measure' },
  },
  {
    module: 'Intervention',
    menu: 'Of the day',
    title: 'Interventions',
    row: 'INT00002',
    form: { presses: ['Equipments', 'Create an equipment'], shows: 'Customer' },
  },
  {
    module: 'Sales',
    menu: 'Sale quotations',
    row: 'SO0104',
    form: { presses: ['Create a sale quotation'], shows: 'Customer', isInList: true },
  },
  {
    module: 'Project',
    menu: 'Tasks',
    row: 'Draw the bracket',
    form: { presses: ['Edit'], shows: 'Subject' },
  },
];
