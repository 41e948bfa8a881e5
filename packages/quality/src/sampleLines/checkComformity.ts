import { getActionApi, getApiResponseData, getTypes, sendInTurn } from '@yav/core';
import { MODEL } from '../models/MODEL';
import { fetchControlEntrySampleLineApi } from './controlEntrySampleLineSlice';

const model = MODEL.ControlEntryPlanLine;

/**
 * Has the server judge a sample's line as it was saved, and gives its result. Without a new verdict
 * the line counts as not controlled: the stored one may be that of earlier values.
 */
export async function checkComformity({
  object,
}: {
  object?: { id: number } | null;
}): Promise<number> {
  const notControlled = getTypes().ControlEntrySample?.resultSelect?.NotControlled;
  if (!object) return notControlled;
  try {
    const reply = await sendInTurn(
      () =>
        getActionApi().send({
          url: 'ws/action',
          method: 'post',
          body: {
            action: 'action-quality-control-entry-line-method-control-conformity',
            data: { context: { ...object, _model: model } },
            model,
          },
          description: 'check conformity',
        }),
      () => fetchControlEntrySampleLineApi({ id: object.id }),
    );
    return getApiResponseData(reply, { isArrayResponse: false })?.resultSelect ?? notControlled;
  } catch {
    return notControlled;
  }
}
