import { useMemo } from 'react';
import type { GenericActionsByKey } from '../header/HeaderActionsProvider';
import type { HeaderAction, HeaderOptions } from '../header/HeaderOptions';
import { useAnswer } from '../server/useAnswer';

type Record = Pick<HeaderOptions, 'model' | 'modelId' | 'options'>;

const NO_ACTIONS: HeaderAction[] = [];

async function askActions(
  genericActions: GenericActionsByKey,
  { model, modelId, options }: Record,
) {
  const answers = await Promise.allSettled(
    Object.entries(genericActions).map(async ([key, getAction]) =>
      getAction({ model, modelId, options: options?.[key] }),
    ),
  );
  return answers.flatMap((answer) =>
    answer.status === 'fulfilled' && answer.value ? [answer.value] : [],
  );
}

/** The actions that are offered for every record; one that fails is left out. */
export function useGenericActions(
  genericActions: GenericActionsByKey,
  { model, modelId, options }: Record,
): HeaderAction[] {
  const ask = useMemo(
    () =>
      model && modelId != null && Object.keys(genericActions).length > 0
        ? () => askActions(genericActions, { model, modelId, options })
        : null,
    [genericActions, model, modelId, options],
  );
  // They come anew whenever a screen registers: no icon may flicker for that.
  return useAnswer(ask, { keepsEarlier: true }).answer ?? NO_ACTIONS;
}
