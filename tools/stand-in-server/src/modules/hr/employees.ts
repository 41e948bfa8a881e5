/*
 * Holds the sample facts about the employees: how they log their time, which vehicles they drive
 * and what a kilometre in each pays. The work settings are kept apart from the stored rows and are
 * looked up by id through workOf, which the definition of the employee model uses. The ids and
 * rates are exported because the sample expenses are built from them as well.
 */
import { day } from '../../suite/dates.ts';
import type { Records, Row } from '../../suite/ServerModule.ts';
import { models } from './models.ts';
import { hrProduct } from './products.ts';

/** Ids of the employees behind the users. */
export const employees = { alice: 1, marie: 2, tom: 3, lea: 4 };

const [onProjects, onManufOrders] = [1, 2];

const work: Record<number, Record<string, unknown>> = {
  [employees.alice]: {
    hrManager: true,
    product: hrProduct('ACT-DESIGN'),
    timesheetImputationSelect: onProjects,
  },
  [employees.marie]: {
    product: hrProduct('ACT-SITE'),
    timesheetImputationSelect: onProjects,
    timeLoggingPreferenceSelect: 'days',
  },
  // Neither in the workshop nor on projects alone.
  [employees.tom]: { product: hrProduct('ACT-WORKSHOP'), timesheetImputationSelect: null },
  [employees.lea]: {
    product: hrProduct('ACT-WORKSHOP'),
    timesheetImputationSelect: onManufOrders,
  },
};

/**
 * The defaults come first so that an employee's own entry wins, as 'days' does over 'hours' for
 * marie. An id without an entry spreads undefined, which adds nothing and leaves the two defaults.
 */
export const workOf = ({ id }: Row) => ({
  hrManager: false,
  timeLoggingPreferenceSelect: 'hours',
  ...work[id as number],
});

/** What a kilometre in each kind of vehicle is worth. */
export const allowances = { car: 1, cargoVan: 2, bicycle: 3 };

/**
 * Read by the stored parameters below and by the sample trips, so a changed rate moves both
 * together.
 */
export const rates: Record<number, number> = {
  [allowances.car]: 0.54,
  [allowances.cargoVan]: 0.67,
  [allowances.bicycle]: 0.25,
};

/**
 * The vehicles get endDate null before their own fields are spread, so a given end date is kept.
 */
export const employeeRecords: Records = {
  [models.KilometricAllowParam]: [
    { id: allowances.car, code: 'CAR-5', name: 'Car, 5 hp', rate: rates[allowances.car] },
    { id: allowances.cargoVan, code: 'VAN-7', name: 'Van, 7 hp', rate: rates[allowances.cargoVan] },
    { id: allowances.bicycle, code: 'BIKE', name: 'Bicycle', rate: rates[allowances.bicycle] },
  ],
  [models.EmployeeVehicle]: [
    { employee: employees.alice, kilometricAllowParam: allowances.car, startDate: day(-700) },
    { employee: employees.alice, kilometricAllowParam: allowances.bicycle, startDate: null },
    // The old van went when the car came.
    {
      employee: employees.marie,
      kilometricAllowParam: allowances.cargoVan,
      startDate: null,
      endDate: day(-31),
    },
    { employee: employees.marie, kilometricAllowParam: allowances.car, startDate: day(-30) },
    { employee: employees.tom, kilometricAllowParam: allowances.bicycle, startDate: null },
  ].map((vehicle) => ({ endDate: null, ...vehicle })),
};
