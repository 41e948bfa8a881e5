/*
 * Sends the writes for tours and their visits: validation is a PUT on a path of its own, while an
 * event is attached by a plain record write.
 */
import { getActionApi, type ServerRecord, writeRecord } from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { TourlineData } from './TourRecord';

/**
 * For tour 5 the path is ws/yav/tour/validate/5; the matchers name the same record by model and
 * id.
 */
const validate = (path: string, modelName: string, id: number, description: string) =>
  getActionApi().send({
    url: `ws/yav/${path}/validate/${id}`,
    method: 'put',
    description,
    matchers: { modelName, id },
  });

export const validateTour = ({ tourId }: { tourId: number }) =>
  validate('tour', MODEL.Tour, tourId, 'validate tour');

export const validateTourLine = ({ tourLineId }: { tourLineId: number }) =>
  validate('tour-line', MODEL.TourLine, tourLineId, 'validate tour line');

/**
 * Of the event only the id is sent.
 */
export const updateTourLine = ({
  tourLineId,
  tourLineVersion,
  event,
}: TourlineData & { event: ServerRecord }) =>
  writeRecord({
    model: MODEL.TourLine,
    data: { id: tourLineId, version: tourLineVersion, event: { id: event.id } },
    description: 'update tour line',
  });
