/*
 * Holds sample records that belong to other records, for the most part to stock move 1. Small
 * builders fill in the shared fields, and each entry adds only what differs. The records refer to
 * each other by plain ids, so an id changed in one list has to be changed where other lists use
 * it, as with files and their attachments or messages and their read flags.
 */
import { day, moment } from '../../suite/dates.ts';
import type { Records } from '../../suite/ServerModule.ts';
import { managerRole } from '../base/users.ts';
import { models } from './models.ts';

/**
 * The file argument is the id of a MetaFile record, and several attachments may share one:
 * attachments 1 and 3 both use file 1, once for a stock move and once for a product.
 */
const attached = (
  id: number,
  file: number,
  relatedModel: string,
  relatedId: number,
  fileName: string,
) => ({
  id,
  metaFile: file,
  fileName,
  relatedModel,
  relatedId,
  isDirectory: false,
  createdOn: moment(-3),
});

/**
 * The extra values are spread last and so replace the defaults, as message 2 does with its author
 * and files. The id also sets the offset of the creation time, which keeps the times of the
 * messages apart. The body is text or HTML for a comment, but a JSON string for the notification,
 * which a reader has to parse before it gets at the tracks and tags.
 */
const message = (id: number, more: Record<string, unknown>) => ({
  id,
  relatedModel: models.StockMove,
  relatedId: 1,
  type: 'comment',
  subject: null,
  author: 3,
  createdOn: moment(-id),
  files: [],
  ...more,
});

/**
 * A field is visible and bound to no role unless the extra values say otherwise, since they are
 * spread last. The id doubles as the sequence, so fields are numbered in the order of their ids.
 * Expressions such as showIf and valueExpr refer to other fields by name: renaming insured,
 * parcels or parcelPrice means changing those strings as well.
 */
const customField = (id: number, name: string, title: string, type: string, more = {}) => ({
  id,
  name,
  title,
  type,
  model: models.StockMove,
  modelField: 'attrs',
  isVisibleInMobileApp: true,
  sequence: id,
  roles: [],
  ...more,
});

const carriers = [
  { value: 'post', title: 'Post', order: 1 },
  { value: 'courier', title: 'Courier', order: 2 },
  { value: 'own', title: 'Own van', order: 3 },
];

/**
 * Used for the file and for its attachments, so the names stay equal. The space, apostrophe,
 * accents and parentheses have to survive wherever the name is put into a path or header.
 */
const PLAN = "Plan d'étage (été).pdf";
/**
 * Square brackets and spaces need encoding in a URL, so this name can't be pasted into one as it
 * is.
 */
const PHOTO = 'Back door [north].png';

/** Messages, files, templates and custom fields that hang on other records. */
export const recordTools: Records = {
  [models.MetaFile]: [
    {
      id: 1,
      fileName: PLAN,
      fileType: 'application/pdf',
      text: ['Loading plan', 'Bicycles upright, parcels on the left.'],
    },
    { id: 2, fileName: PHOTO, fileType: 'image/png', drawing: 'frame' },
  ].map((file) => ({ createdOn: moment(-30), ...file })),
  [models.DMSFile]: [
    attached(1, 1, models.StockMove, 1, PLAN),
    attached(2, 2, models.StockMove, 1, PHOTO),
    attached(3, 1, models.Product, 1, PLAN),
  ],
  [models.MailMessage]: [
    message(1, { body: 'The client asks for delivery before noon.' }),
    message(2, { body: '<p>Please use the <b>large</b> boxes.</p>', author: 4, files: [2] }),
    message(3, {
      type: 'notification',
      subject: 'Stock move updated',
      body: JSON.stringify({
        tracks: [
          { name: 'estimatedDate', title: 'Estimated date', value: day(0), oldValue: day(-2) },
          {
            name: 'statusSelect',
            title: 'Status',
            value: '2',
            displayValue: 'Planned',
            oldValue: '1',
            oldDisplayValue: 'Draft',
          },
        ],
        tags: [{ title: 'Planned', style: 'important' }],
      }),
    }),
  ],
  [models.MailFlags]: [
    { id: 1, message: 1, user: 2, isRead: false },
    { id: 2, message: 2, user: 2, isRead: false },
    { id: 3, message: 3, user: 2, isRead: true },
  ],
  [models.MailFollower]: [{ id: 1, relatedModel: models.StockMove, relatedId: 1, user: 3 }],
  [models.MetaJsonField]: [
    customField(1, 'transport', 'Transport', 'panel'),
    customField(2, 'carrier', 'Carrier', 'string', {
      isSelectionField: true,
      selectionList: carriers,
    }),
    customField(3, 'parcels', 'Number of parcels', 'integer', { required: true, defaultValue: 1 }),
    customField(4, 'insured', 'Insured', 'boolean'),
    customField(5, 'insuredValue', 'Insured value', 'decimal', {
      scale: 2,
      showIf: 'insured == true',
    }),
    customField(6, 'pickup', 'Pickup day', 'date'),
    customField(7, 'remark', 'Remark', 'string', {
      widgetAttrs: '{"multiline":true}',
      roles: [managerRole],
    }),
    customField(8, 'dockNumber', 'Dock', 'string', { isVisibleInMobileApp: false }),
    customField(9, 'costs', 'Costs', 'panel', { widgetAttrs: '{"canCollapse":true}' }),
    customField(10, 'forwarder', 'Forwarder', 'many-to-one', {
      targetModel: models.Partner,
      help: 'Who carries the parcels across the border.',
    }),
    customField(11, 'formerForwarders', 'Earlier ones', 'many-to-many', {
      targetModel: models.Partner,
    }),
    customField(12, 'parcelPrice', 'Price of a parcel', 'decimal', { scale: 2 }),
    customField(13, 'shippingCosts', 'Shipping costs', 'decimal', {
      scale: 2,
      readonly: true,
      valueExpr: 'parcels * parcelPrice',
    }),
    customField(14, 'costsHint', 'Prices are without tax.', 'label', {
      widgetAttrs: '{"css":"info"}',
    }),
    customField(15, 'orderPickup', 'Order the pickup', 'button', {
      onClick: 'action-order-pickup',
      uniqueModel: models.StockMove,
    }),
  ],
  [models.MetaPermission]: [
    { id: 1, name: 'Delivery notes', object: models.StockMove, active: true },
  ],
  [models.MetaPermissionRule]: [
    { id: 1, metaPermission: 1, field: 'note', canRead: true, canWrite: false },
    { id: 2, metaPermission: 1, field: 'attrs', canRead: true, canWrite: true },
  ],
  [models.MetaAction]: [{ id: 1, name: 'stock-move-list' }],
  [models.MobileWebView]: [
    {
      id: 1,
      appName: 'app-stock',
      menuTitle: 'Server page',
      iconName: 'layers',
      menuOrder: 95,
      authorizedRoleSet: [managerRole],
      url: null,
      metaAction: 1,
    },
  ],
};
