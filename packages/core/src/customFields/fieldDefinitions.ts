import { runServerCall } from '../server/handlerApiCall';
import { perSession } from '../server/openSession';
import { getLanguageChanges } from '../translations/answerLanguage';
import { fetchJsonFieldsOfModel } from './customFieldApi';
import type { StudioField } from './StudioField';

/** One container field of the model; all of them when there's none. */
export type FieldsOfModel = { model: string; fieldType?: string | null };

const getAnswers = perSession(() => new Map<string, StudioField[]>());

async function ask({ model, fieldType }: FieldsOfModel): Promise<StudioField[] | null> {
  const { outcome, result } = await runServerCall({
    fetchFunction: fetchJsonFieldsOfModel,
    data: { modelName: model, type: fieldType },
    action: 'Base_SliceAction_FetchJsonFieldsOfModel',
    responseOptions: { isArrayResponse: true },
    // The form says itself that it couldn't be loaded.
    errorOptions: { showErrorToast: false },
  });
  return outcome === 'done' ? result : null;
}

/**
 * The definitions of a model's custom fields; null when they couldn't be read. Administrators change
 * them so rarely that one answer serves the whole session, in the user's language. What is still
 * under way serves nobody else: on a dead network it would hold up those who have another by now.
 */
export async function readDefinitions(fields: FieldsOfModel): Promise<StudioField[] | null> {
  const answers = getAnswers();
  const key = [fields.model, fields.fieldType ?? '', getLanguageChanges()].join('/');
  const known = answers.get(key);
  if (known) return known;

  const definitions = await ask(fields);
  if (definitions) answers.set(key, definitions);
  return definitions;
}

/** For a user who wants to see what has just been changed on the server. */
export const forgetDefinitions = () => getAnswers().clear();
