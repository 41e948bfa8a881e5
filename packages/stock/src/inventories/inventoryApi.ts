import { getActionApi, writeRecord } from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { TrackingNumberRecord } from '../trackingNumbers/TrackingNumberRecord';

type InventoryWrite = { inventoryId: number; version?: number };

export const modifyDescriptionInventory = ({
  inventoryId,
  description,
  version,
}: InventoryWrite & { description: string }) =>
  writeRecord({
    model: MODEL.Inventory,
    data: { id: inventoryId, description, version },
    isIdInUrl: true,
    description: 'modify inventory description',
  });

export const updateInventoryStatus = ({
  inventoryId,
  version,
  status,
  userId = null,
}: InventoryWrite & { status: number; userId?: number | null }) =>
  getActionApi().send({
    url: `/ws/yav/inventory/update-status/${inventoryId}`,
    method: 'put',
    body: { version, status, ...(userId !== null && { userId }) },
    description: 'modify inventory status',
    matchers: { modelName: MODEL.Inventory, id: inventoryId, fields: { status: 'statusSelect' } },
  });

type InventoryLineWrite = { inventoryLineId: number; version?: number };

export const updateInventoryLineDetails = ({
  inventoryLineId,
  version,
  realQty,
  description = null,
}: InventoryLineWrite & { realQty: number; description?: string | null }) =>
  getActionApi().send({
    url: `/ws/yav/inventory-line/${inventoryLineId}`,
    method: 'put',
    body: { version, realQty, description },
    description: 'update inventory line details',
    matchers: {
      modelName: MODEL.InventoryLine,
      id: inventoryLineId,
      fields: { description: 'description', realQty: 'realQty' },
    },
  });

type NewInventoryLine = {
  inventoryId: number;
  inventoryVersion?: number;
  productId?: number;
  trackingNumberId?: number | null;
  rack?: string | null;
  realQty: number;
};

export const createInventoryLine = ({
  inventoryId,
  inventoryVersion,
  productId,
  trackingNumberId = null,
  rack = null,
  realQty,
}: NewInventoryLine) =>
  getActionApi().send({
    url: '/ws/yav/inventory-line/',
    method: 'post',
    body: { inventoryId, inventoryVersion, productId, trackingNumberId, rack, realQty },
    description: 'create inventory line',
    matchers: {
      modelName: MODEL.InventoryLine,
      id: Date.now(),
      fields: {
        productId: 'product.id',
        trackingNumberId: 'trackingNumber.id',
        inventoryId: 'inventory.id',
        rack: 'rack',
        realQty: 'realQty',
      },
    },
  });

export const addTrackingNumber = ({
  inventoryLineId,
  version,
  trackingNumber,
}: InventoryLineWrite & { trackingNumber: TrackingNumberRecord }) =>
  writeRecord({
    model: MODEL.InventoryLine,
    data: { id: inventoryLineId, version, trackingNumber },
    isIdInUrl: true,
    description: 'add trackingNumber on inventory line',
  });
