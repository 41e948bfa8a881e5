/*
 * Describes the fields of the company, user and localization records that the user area works
 * with, one schema per record type.
 */
import { schemaContructor as schema } from '../server/schemaContructor';

/**
 * The keys are the fieldKey values used in userAreaApi, so both must be renamed together. A field
 * that a slice or hook relies on, such as todayDateT or activeCompany, has to stay listed here.
 */
export const auth_modelAPI = {
  auth_company: schema.object({
    code: schema.string(),
    name: schema.string(),
  }),
  auth_user: schema.object({
    fullName: schema.string(),
    name: schema.string(),
    activeCompany: schema
      .subObject()
      .concat(schema.object({ currency: schema.subObject('symbol') })),
    localization: schema
      .subObject('code')
      .concat(schema.object({ language: schema.subObject('code') })),
    activeTeam: schema.subObject(),
    workshopStockLocation: schema.subObject(),
    roles: schema.array(),
    // The code tells administrators from other users.
    group: schema.subObject('code').concat(schema.object({ roles: schema.array() })),
    employee: schema.subObject(),
    todayDateT: schema.string(),
    code: schema.string(),
    companySet: schema.subObject(),
  }),
  auth_localization: schema.object({
    code: schema.string(),
    name: schema.string(),
    language: schema.subObject('code'),
  }),
};
