import { runServerCall } from '../server/handlerApiCall';
import { perSession } from '../server/openSession';
import { getLanguageChanges } from '../translations/answerLanguage';
import { fetchJsonFieldsOfModel } from './customFieldApi';
import type { StudioField } from './StudioField';

/** One container field of the model; all of them when there's none. */
export type FieldsOfModel = { model: string; fieldType?: string | null };

type Asked = { answer: Promise<StudioField[] | null>; time: number; isAnswered?: boolean };

/** What takes longer may have got lost on a dead network: nobody else waits for it. */
const PATIENCE_MS = 2000;

const getAnswers = perSession(() => new Map<string, Asked>());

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
 * them so rarely that one answer serves the whole session, in the user's language.
 */
export function readDefinitions(fields: FieldsOfModel): Promise<StudioField[] | null> {
  const answers = getAnswers();
  const key = [fields.model, fields.fieldType ?? '', getLanguageChanges()].join('/');
  const known = answers.get(key);
  if (known && (known.isAnswered || Date.now() - known.time < PATIENCE_MS)) return known.answer;

  const asked: Asked = { answer: ask(fields), time: Date.now() };
  answers.set(key, asked);
  void asked.answer.then((definitions) => {
    asked.isAnswered = true;
    if (!definitions && answers.get(key) === asked) answers.delete(key);
  });
  return asked.answer;
}

/** For a user who wants to see what has just been changed on the server. */
export const forgetDefinitions = () => getAnswers().clear();
