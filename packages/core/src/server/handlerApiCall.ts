import { showToastMessage, withdrawToast } from '../device/showToastMessage';
import type { ToastRequest } from '../device/toasts';
import { i18nProvider } from '../translations/i18nProvider';
import type { TextKey } from '../translations/TextTable';
import { apiProviderConfig } from './ApiProviderConfig';
import { type CallOutcome, callServer, type FetchFunction, outcomeOfFailure } from './callServer';
import { getApiResponseData } from './getApiResponseData';
import type { ServerFailure } from './RestResponse';
import { traceError } from './traceError';
import { noteWrite } from './writesUnderWay';

export type ResponseOptions = {
  showToast?: boolean;
  isArrayResponse?: boolean;
  returnTotal?: boolean;
  resturnTotalWithData?: boolean;
  returnResponseMessage?: boolean;
};

type ErrorOptions = { showErrorToast?: boolean; errorTracing?: boolean };

export type ApiCallOptions<Data = any> = {
  fetchFunction: FetchFunction<Data>;
  data?: Data;
  /** Names the operation to the user. */
  action: TextKey;
  getState?: () => unknown;
  responseOptions?: ResponseOptions;
  errorOptions?: ErrorOptions;
  /** The user believes that something is saved: a missing answer is told, too. */
  isWrite?: boolean;
};

type ReportContext = Pick<ApiCallOptions, 'action' | 'getState' | 'errorOptions'> &
  Pick<ToastRequest, 'givesWay' | 'subject'>;

/** Servers end some of their messages themselves. */
const endSentence = (text: string) => (/[.!?]\s*$/.test(text) ? text : `${text}.`);

const translate = (key: TextKey): string => i18nProvider.i18n.t(key);

type ResultToast = Pick<ToastRequest, 'type' | 'text1' | 'text2' | 'givesWay' | 'subject'>;

const showResultToast = (toast: ResultToast) =>
  showToastMessage({ position: 'bottom', bottomOffset: 20, ...toast });

/**
 * The same for each press of a button: the operation with the ids of its records. What the user has
 * typed, and versions, may differ after a refusal.
 */
function getSubject({ action, data }: Pick<ApiCallOptions, 'action' | 'data'>): string {
  const ids = Object.entries(Object(data)).map(([name, value]) =>
    /^id$|Id$/.test(name) ? value : (value as { id?: unknown } | null)?.id,
  );
  return JSON.stringify([action, data === Object(data) ? ids : data]);
}

/** A proxy says that the server behind it has sent no answer, or a broken one. */
const GATEWAY_FAILURES: unknown[] = [502, 504];

/** The write may have arrived: whoever just sends it again may have it done twice. */
export function tellLostAnswer(action: TextKey, subject?: string) {
  const [first, ...others] = `${translate(action)}: ${translate('Base_MayBeDone')}`;
  const text2 = [first.toUpperCase(), ...others].join('');
  showResultToast({ type: 'error', text1: translate('Base_NoAnswer'), text2, subject });
}

function readUserId(getState?: () => unknown): number | undefined {
  try {
    return (getState?.() as { auth?: { userId?: number } } | undefined)?.auth?.userId;
  } catch {
    return undefined;
  }
}

function reportRefusal(
  refusal: Extract<CallOutcome, { kind: 'refused' | 'unreadable' }>,
  { action, getState, errorOptions = {}, ...toast }: ReportContext,
) {
  const { showErrorToast = true, errorTracing = true } = errorOptions;
  if (errorTracing) {
    traceError({
      message: 'API request',
      cause: refusal.cause,
      userId: readUserId(getState),
    }).catch(() => {});
  }
  if (!showErrorToast) return;
  if (!toast.givesWay && refusal.kind === 'refused' && GATEWAY_FAILURES.includes(refusal.code)) {
    return tellLostAnswer(action, toast.subject);
  }
  const [title, message] =
    refusal.kind === 'unreadable'
      ? [translate('Auth_Error'), translate('Auth_UnreadableReply')]
      : [`${translate('Auth_Error')} ${refusal.code}`, refusal.message];
  const failed = `${translate('Base_Failed_To')} ${translate(action)}`;
  // A phone knows no status text, so an error page leaves nothing to say but the code.
  const text2 = endSentence(message ? `${failed}: ${message}` : failed);
  showResultToast({ ...toast, type: 'error', text1: title, text2 });
}

/** Tells user and server of a failure; gives what the operation then resolves with. */
function reportFailure(outcome: CallOutcome, context: ReportContext): null | undefined {
  if (outcome.kind === 'sessionLost') apiProviderConfig.setSessionExpired(true);
  if (outcome.kind !== 'refused' && outcome.kind !== 'unreadable') return undefined;
  reportRefusal(outcome, context);
  return null;
}

/** Makes the failure handler of one operation. */
export function handlerError(
  action: TextKey,
  { getState }: { getState?: () => unknown } = {},
  errorOptions?: ErrorOptions,
) {
  return (failure: ServerFailure) =>
    reportFailure(outcomeOfFailure(failure), { action, getState, errorOptions });
}

function resultOf(outcome: Extract<CallOutcome, { kind: 'done' }>, options?: ResponseOptions) {
  const { body, total, message, code } = outcome;
  // Without any options the caller wants one record; with some, a list unless it says otherwise.
  const isArrayResponse = options ? (options.isArrayResponse ?? true) : false;
  const data = getApiResponseData({ data: body }, { isArrayResponse });

  if (options?.resturnTotalWithData || options?.returnResponseMessage) {
    return { total, data, message, code };
  }
  return options?.returnTotal ? total : data;
}

/** Runs an operation, tells the user how it went, and gives both its result and its outcome. */
export async function runServerCall<Data>(
  options: ApiCallOptions<Data>,
): Promise<{ outcome: CallOutcome['kind']; result: any }> {
  const { fetchFunction, data, action, responseOptions, errorOptions } = options;
  // Who asked for a word on success is waiting for one: silence would look like a saved record.
  const isAwaited = options.isWrite || responseOptions?.showToast;
  const subject = isAwaited ? getSubject(options) : undefined;
  const endWrite = isAwaited && noteWrite();
  const outcome = await callServer(fetchFunction, data as Data);
  if (endWrite && outcome.kind !== 'sessionLost') endWrite();

  if (outcome.kind === 'done') {
    if (responseOptions?.showToast) {
      showResultToast({
        type: 'success',
        text1: translate('Base_Success'),
        text2: endSentence(outcome.message ?? translate(action)),
        subject,
      });
    } else if (subject) withdrawToast(subject);
    return { outcome: 'done', result: resultOf(outcome, responseOptions) };
  }

  if (outcome.kind === 'noAnswer' && isAwaited && errorOptions?.showErrorToast !== false) {
    tellLostAnswer(action, subject);
  }
  return {
    outcome: outcome.kind,
    // A read may follow a write: its failure must not hide what became of that.
    result: reportFailure(outcome, {
      action,
      getState: options.getState,
      errorOptions,
      givesWay: !isAwaited,
      subject,
    }),
  };
}

/** Runs an operation of a slice. Never rejects: a failure gives an empty result. */
export async function handlerApiCall<Data>(options: ApiCallOptions<Data>): Promise<any> {
  return (await runServerCall(options)).result;
}
