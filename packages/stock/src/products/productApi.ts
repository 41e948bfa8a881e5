/*
 * Holds the requests about products. Single products and lists of variants go through the standard
 * fetch and search on the product model, both with the field list `stock_product`, so their
 * records have the same shape. Attributes, stock indicators and locker changes go to endpoints of
 * their own, with the product's id in the URL and its version in the body.
 */
import { createStandardFetch, createStandardSearch, getActionApi, nothingToAsk } from '@yav/core';
import { MODEL } from '../models/MODEL';

type Id = number;

export const searchProductWithId = (id: Id) =>
  createStandardFetch({ model: MODEL.Product, id, fieldKey: 'stock_product', provider: 'model' });

export const fetchVariants = ({
  productVariantParentId,
  page = 0,
  pages,
}: {
  /** Absent for a product that has none: it has no variants beside it either. */
  productVariantParentId?: Id | null;
  /**
   * Pages count from 0.
   */
  page?: number;
  pages?: number;
}) =>
  productVariantParentId == null
    ? nothingToAsk()
    : createStandardSearch({
        model: MODEL.Product,
        criteria: [{ fieldName: 'parentProduct.id', operator: '=', value: productVariantParentId }],
        fieldKey: 'stock_product',
        page,
        pages,
        provider: 'model',
      });

export const fetchVariantAttributes = ({
  productVariantId,
  version,
}: {
  /**
   * The id of the variant as a product, which is what the card passes, not that of its
   * `productVariant` record.
   */
  productVariantId: Id;
  version?: number;
}) =>
  getActionApi().send({
    url: `/ws/yav/stock-product/get-variant-attributes/${productVariantId}`,
    method: 'post',
    body: { version },
    description: 'fetch variant attributes',
  });

export const getProductStockIndicators = ({
  productId,
  companyId,
  stockLocationId,
  version,
}: {
  productId: Id;
  /**
   * Null and undefined both leave the member out of the body, while an id of 0 would still be
   * sent, as the check is against null and not for truth.
   */
  companyId?: Id | null;
  stockLocationId?: Id | null;
  /** The product's. */
  version?: number;
}) =>
  getActionApi().send({
    url: `/ws/yav/stock-product/fetch-product-with-stock/${productId}`,
    method: 'post',
    // The service takes a member without value for a company or location that it doesn't know.
    body: {
      ...(companyId != null && { companyId }),
      ...(stockLocationId != null && { stockLocationId }),
      version,
    },
    description: 'get product stock indicators',
  });

/**
 * Writes the locker of a product in one stock location, so both ids are required, unlike in the
 * indicators' request.
 */
export const updateLocker = ({
  productId,
  stockLocationId,
  newLocker,
  version,
}: {
  productId: Id;
  stockLocationId: Id;
  newLocker: string | null;
  version?: number;
}) =>
  getActionApi().send({
    url: `/ws/yav/stock-product/modify-locker/${productId}`,
    method: 'put',
    body: { stockLocationId, newLocker, version },
    description: 'modify product locker',
  });
