/*
 * Describes the base module as one object: how its models relate, and the sample records,
 * settings, roles and French texts that go with them. Records hold plain ids, and the relations
 * say which model an id belongs to: a company's currency 1 is read with one(models.Currency). An
 * inverse names the field that points back, so "metaPermission" and "message" must match the
 * relations of MetaPermissionRule and MailFlags. The records are joined by spreading, one list for
 * each model: were two sources to fill the same model, the later list would replace the earlier
 * one, not extend it.
 */
import { inverse, many, one } from '../../suite/relations.ts';
import type { ServerModule } from '../../suite/ServerModule.ts';
import { company } from './company.ts';
import { french } from './french.ts';
import { models } from './models.ts';
import { partners } from './partners.ts';
import { productFrench, products } from './products.ts';
import { managerRole, people, users } from './users.ts';

/**
 * The relations that users, groups and roles have in common, since permissions can hang on any of
 * the three. User and Group spread them among relations of their own, while Role takes this very
 * object, as it has no others. The relation values are therefore shared by all three models and
 * must not be changed in place for one of them: a model that needs something different should
 * spread this and add its own field after it, so that the later one wins. A field added here
 * appears on all three.
 */
const granted = {
  permissions: many(models.Permission),
  metaPermissions: many(models.MetaPermission),
};

/** The company, its people, partners and products: what every other module refers to. */
export const base: ServerModule = {
  installs: ['base', 'mobile-settings'],
  models: {
    [models.User]: {
      relations: {
        ...granted,
        activeCompany: one(models.Company),
        companySet: many(models.Company),
        localization: one(models.Localization),
        activeTeam: one(models.Team),
        roles: many(models.Role),
        group: one(models.Group),
        employee: one(models.Employee),
        image: one(models.MetaFile),
      },
    },
    [models.Employee]: { relations: { user: one(models.User), managerUser: one(models.User) } },
    [models.Group]: { relations: { ...granted, roles: many(models.Role) }, names: ['code'] },
    [models.Role]: { relations: granted },
    [models.MetaPermission]: {
      relations: { rules: inverse(models.MetaPermissionRule, 'metaPermission') },
    },
    [models.MetaPermissionRule]: { relations: { metaPermission: one(models.MetaPermission) } },
    [models.MetaField]: { relations: { metaModel: one(models.MetaModel) } },
    [models.MetaFile]: { names: ['fileName'] },
    [models.MetaJsonField]: { relations: { roles: many(models.Role) } },
    [models.DMSFile]: { relations: { metaFile: one(models.MetaFile) } },
    [models.MailMessage]: {
      relations: {
        author: one(models.User),
        files: many(models.MetaFile),
        flags: inverse(models.MailFlags, 'message'),
      },
    },
    [models.MailFlags]: { relations: { message: one(models.MailMessage), user: one(models.User) } },
    [models.MailFollower]: { relations: { user: one(models.User) } },
    [models.MobileDashboard]: { relations: { authorizedRoleSet: many(models.Role) } },
    [models.MobileWebView]: {
      relations: { authorizedRoleSet: many(models.Role), metaAction: one(models.MetaAction) },
    },
    [models.Company]: { relations: { currency: one(models.Currency) } },
    [models.Localization]: { relations: { language: one(models.Language) } },
    [models.Partner]: {
      relations: { mainAddress: one(models.Address), companySet: many(models.Company) },
      defaults: { isContact: false, isCustomer: false, isProspect: false, isSupplier: false },
    },
    [models.Product]: {
      relations: {
        picture: one(models.MetaFile),
        barCode: one(models.MetaFile),
        unit: one(models.Unit),
        salesUnit: one(models.Unit),
        purchasesUnit: one(models.Unit),
        lengthUnit: one(models.Unit),
        massUnit: one(models.Unit),
        productCategory: one(models.ProductCategory),
        productFamily: one(models.ProductFamily),
        parentProduct: one(models.Product),
        productVariant: one(models.ProductVariant),
      },
      decimals: { length: 2, width: 2, height: 2, netMass: 3, grossMass: 3, salePrice: 2 },
      selections: {
        procurementMethodSelect: [
          ['buy', 'Buy'],
          ['produce', 'Produce'],
          ['buyAndProduce', 'Buy and produce'],
        ],
      },
      printing: ['Product label'],
    },
  },
  records: { ...users, ...company, ...partners, ...products },
  configurations: {
    AppBase: {
      enableMultiCompany: true,
      nbDecimalDigitForQty: 2,
      nbDecimalDigitForUnitPrice: 2,
      todayDateT: null,
    },
  },
  roles: [
    { id: managerRole, name: 'Manager', users: [people.demo], rights: {} },
    {
      name: 'Colleague',
      users: [people.demo, people.marie, people.tom, people.lea],
      rights: {
        'com.zolvec.apps.base.db.*': 'read',
        [models.Employee]: 'read',
        [models.User]: 'write',
      },
    },
  ],
  french: { ...french, ...productFrench },
};
