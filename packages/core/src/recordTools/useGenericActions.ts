import { useEffect, useState } from 'react';
import type { GenericActionsByKey } from '../header/HeaderActionsProvider';
import type { HeaderAction, HeaderOptions } from '../header/HeaderOptions';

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
  const [actions, setActions] = useState(NO_ACTIONS);

  useEffect(() => {
    let isCurrent = true;
    if (!model || modelId == null || Object.keys(genericActions).length === 0) {
      setActions(NO_ACTIONS);
      return;
    }
    askActions(genericActions, { model, modelId, options }).then((answered) => {
      if (isCurrent) setActions(answered);
    });
    return () => {
      isCurrent = false;
    };
  }, [genericActions, model, modelId, options]);

  return actions;
}
