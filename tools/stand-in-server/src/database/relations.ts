/*
 * Describes as plain data how the models point at one another and how some of their fields are
 * shown. The main table is keyed by model and then by field, and its entries come from three small
 * builders, for a single link, a list of links and a link read backwards. The tables after it
 * give, by model or by field, the names shown in references, the number of decimals and the fields
 * with translated texts. Nothing here reads or changes a record.
 */
import { models } from './models.ts';

/**
 * Where a field leads. Records hold the ids only; `inverse` names the field of the other model
 * that points back, and nothing is held for it.
 */
export type Relation = { model: string; many?: boolean; inverse?: string };

/**
 * For a field that holds a single id. `many` stays unset, which readers take as false, so a reply
 * shows one record or null instead of a list.
 */
const one = (model: string): Relation => ({ model });
/**
 * For a field that holds a list of ids on the record itself, such as `companySet: [1, 2]` on a
 * partner.
 */
const many = (model: string): Relation => ({ model, many: true });
/**
 * The ids are held on the other side. `inverse(models.StockMoveLine, 'stockMove')` stands for the
 * lines whose `stockMove` is the record at hand. The field is a plain string that the compiler
 * doesn't check against the other model's entry, so whoever renames a relation has to change its
 * name here too.
 */
const inverse = (model: string, field: string): Relation => ({ model, many: true, inverse: field });

/**
 * Spread into the lines of stock locations, stock moves and inventories, so a relation added here
 * appears on all three. The spread comes first in each of them, which means that an entry of the
 * same name written after it would win.
 */
const inventoryItem = {
  product: one(models.Product),
  trackingNumber: one(models.TrackingNumber),
  unit: one(models.Unit),
};

/**
 * `relations[models.StockMove].partner` leads to a partner, for example. Each inverse entry has
 * its counterpart: `stockMoveLineList` names `stockMove`, which the line model declares as a
 * single link back to the move. Keep such pairs together when changing either side. A stock
 * location has two lists of the same line model, told apart only by the field they name. Products
 * and stock locations can also point at their own model through their parents, so code that
 * follows relations without a fixed path needs a limit of its own.
 */
export const relations: Record<string, Record<string, Relation>> = {
  [models.User]: {
    activeCompany: one(models.Company),
    companySet: many(models.Company),
    localization: one(models.Localization),
    activeTeam: one(models.Team),
    workshopStockLocation: one(models.StockLocation),
    roles: many(models.Role),
    group: one(models.Group),
    permissions: many(models.Permission),
    metaPermissions: many(models.MetaPermission),
    employee: one(models.Employee),
    image: one(models.MetaFile),
  },
  [models.Group]: {
    roles: many(models.Role),
    permissions: many(models.Permission),
    metaPermissions: many(models.MetaPermission),
  },
  [models.Role]: {
    permissions: many(models.Permission),
    metaPermissions: many(models.MetaPermission),
  },
  [models.MetaPermission]: { rules: inverse(models.MetaPermissionRule, 'metaPermission') },
  [models.MetaPermissionRule]: { metaPermission: one(models.MetaPermission) },
  [models.MetaField]: { metaModel: one(models.MetaModel) },
  [models.MetaJsonField]: { roles: many(models.Role) },
  [models.DMSFile]: { metaFile: one(models.MetaFile) },
  [models.MailMessage]: {
    author: one(models.User),
    files: many(models.MetaFile),
    flags: inverse(models.MailFlags, 'message'),
  },
  [models.MailFlags]: { message: one(models.MailMessage), user: one(models.User) },
  [models.MailFollower]: { user: one(models.User) },
  [models.MobileDashboard]: { authorizedRoleSet: many(models.Role) },
  [models.MobileWebView]: {
    authorizedRoleSet: many(models.Role),
    metaAction: one(models.MetaAction),
  },
  [models.Company]: { currency: one(models.Currency) },
  [models.Localization]: { language: one(models.Language) },
  [models.Partner]: { mainAddress: one(models.Address), companySet: many(models.Company) },
  [models.Product]: {
    picture: one(models.MetaFile),
    barCode: one(models.MetaFile),
    trackingNumberConfiguration: one(models.TrackingNumberConfiguration),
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
  [models.StockLocation]: {
    company: one(models.Company),
    parentStockLocation: one(models.StockLocation),
    stockLocationLineList: inverse(models.StockLocationLine, 'stockLocation'),
    detailsStockLocationLineList: inverse(models.StockLocationLine, 'detailsStockLocation'),
  },
  [models.StockLocationLine]: {
    ...inventoryItem,
    stockLocation: one(models.StockLocation),
    detailsStockLocation: one(models.StockLocation),
  },
  [models.TrackingNumber]: { product: one(models.Product) },
  [models.StockMove]: {
    fromStockLocation: one(models.StockLocation),
    toStockLocation: one(models.StockLocation),
    fromAddress: one(models.Address),
    toAddress: one(models.Address),
    company: one(models.Company),
    partner: one(models.Partner),
    stockMoveLineList: inverse(models.StockMoveLine, 'stockMove'),
  },
  [models.StockMoveLine]: {
    ...inventoryItem,
    stockMove: one(models.StockMove),
    fromStockLocation: one(models.StockLocation),
    toStockLocation: one(models.StockLocation),
    saleOrderLine: one(models.SaleOrderLine),
  },
  [models.Inventory]: {
    product: one(models.Product),
    stockLocation: one(models.StockLocation),
    company: one(models.Company),
    productCategory: one(models.ProductCategory),
    productFamily: one(models.ProductFamily),
    validatedBy: one(models.User),
    completedBy: one(models.User),
    inventoryLineList: inverse(models.InventoryLine, 'inventory'),
  },
  [models.InventoryLine]: { ...inventoryItem, inventory: one(models.Inventory) },
  [models.StockCorrection]: {
    product: one(models.Product),
    trackingNumber: one(models.TrackingNumber),
    stockLocation: one(models.StockLocation),
    stockCorrectionReason: one(models.StockCorrectionReason),
  },
  [models.SaleOrder]: {
    clientPartner: one(models.Partner),
    company: one(models.Company),
    stockLocation: one(models.StockLocation),
    saleOrderLineList: inverse(models.SaleOrderLine, 'saleOrder'),
  },
  [models.SaleOrderLine]: {
    saleOrder: one(models.SaleOrder),
    product: one(models.Product),
    unit: one(models.Unit),
  },
  [models.PurchaseOrder]: {
    supplierPartner: one(models.Partner),
    company: one(models.Company),
    stockLocation: one(models.StockLocation),
    purchaseOrderLineList: inverse(models.PurchaseOrderLine, 'purchaseOrder'),
  },
  [models.PurchaseOrderLine]: {
    purchaseOrder: one(models.PurchaseOrder),
    product: one(models.Product),
    unit: one(models.Unit),
  },
  [models.SupplierCatalog]: {
    supplierPartner: one(models.Partner),
    product: one(models.Product),
  },
};

/** Fields that a related record shows beside its id, where it isn't its full name or name. */
export const referenceFields: Record<string, string[]> = {
  [models.MetaFile]: ['fileName'],
  [models.TrackingNumber]: ['trackingNumberSeq'],
  [models.StockMoveLine]: ['name', 'productName'],
  [models.SaleOrder]: ['saleOrderSeq'],
  [models.PurchaseOrder]: ['purchaseOrderSeq'],
  [models.Inventory]: ['inventorySeq'],
  [models.Group]: ['name', 'code'],
};

/** Decimal fields with their number of decimals: generic services answer them as text. */
export const decimalFields: Record<string, number> = {
  qty: 2,
  realQty: 2,
  currentQty: 2,
  futureQty: 2,
  reservedQty: 2,
  qtyInvoiced: 2,
  deliveredQty: 2,
  receivedQty: 2,
  baseQty: 2,
  counter: 2,
  length: 2,
  width: 2,
  height: 2,
  netMass: 3,
  grossMass: 3,
  salePrice: 2,
};

/** Fields whose texts the server translates for the user. */
export const translatedFields: Record<string, string[]> = {
  [models.Unit]: ['name'],
  [models.ProductCategory]: ['name'],
  [models.StockCorrectionReason]: ['name'],
};
