/*
 * Runs background processes beside the app and keeps their records. registerProcess stores a
 * record, runProcess marks it as started and leaves executeProcess to wait for the work, and
 * onFinish saves the outcome and emits it to onCompleted. From there the caller's handler runs at
 * once or, after notifyMe, a toast appears whose press runs it. The executed flag keeps
 * runEndHandler from running a handler twice. Records live in a map and are copied to
 * processStorage at every change.
 */
import { showToastMessage } from '../device/showToastMessage';
import { statusBarHeight } from '../platform/statusBarHeight';
import { watchSession } from '../server/openSession';
import type { TextTranslator } from '../translations/i18nProvider';
import { runSafely } from '../values/failures';
import { Subscribers } from '../values/Subscribers';
import { type ProcessFields, type ProcessItem, ProcessStatus } from './ProcessItem';
import { processStorage } from './processStorage';
import { withoutOldProcesses } from './withoutOldProcesses';

type CountCallback = (count: number) => void;
type EventHandler = (record: ProcessItem, translator: TextTranslator) => unknown;

const TOAST_DISTANCE = 30;

const notFound = (key: string) => `Process with key ${key} not found.`;
const now = () => new Date().toISOString();

class ProcessProvider {
  /**
   * Restored records come from JSON and have no functions: they can be listed, but there is no
   * work to run and no handler to call.
   */
  private readonly processes = new Map<string, ProcessItem>(
    processStorage.getProcessList().map((record) => [record.key, record]),
  );
  private readonly handlers = new Map<string, EventHandler[]>();
  private readonly runningSubscribers = new Subscribers<number>();
  /**
   * Starts at 0 whatever the restored records say, since their work ended with the earlier run.
   */
  private numberRunningProcess = 0;
  private numberUnreadProcess = processStorage.getNumberUnreadProcess();

  /**
   * An arrow field, because useSyncExternalStore calls it without its object.
   */
  getNumberRunningProcess = (): number => this.numberRunningProcess;

  setNumberRunningProcess(count: number): void {
    // Set before notify, as subscribers read the count back through getNumberRunningProcess.
    this.numberRunningProcess = count;
    this.runningSubscribers.notify(count);
  }

  subscribeNRProcess = (callback: CountCallback) => this.runningSubscribers.add(callback);

  unsubscribeNRProcess(callback: CountCallback): void {
    this.runningSubscribers.remove(callback);
  }

  /**
   * onStart adds to the copy held here, which a write straight to processStorage would leave
   * behind.
   */
  setNumberUnreadProcess(count: number): void {
    this.numberUnreadProcess = count;
    processStorage.saveNumberUnreadProcess(count);
  }

  registerProcess<Result>(key: string, fields: ProcessFields<Result>): ProcessItem {
    return this.save({
      ...(fields as ProcessFields),
      key,
      loading: false,
      notifyMe: false,
      response: null,
      status: null,
      executed: false,
      startedDate: null,
      endDate: null,
    });
  }

  getProcess(key: string): ProcessItem | null {
    const record = this.processes.get(key);
    if (record) return record;
    console.error(notFound(key));
    return null;
  }

  /**
   * Resolves when the process has started, not when it ends; the outcome reaches the caller
   * through the handlers. An unknown key rejects before anything is counted.
   */
  async runProcess(key: string, translator: TextTranslator): Promise<void> {
    if (!this.getProcess(key)) throw new Error(notFound(key));
    this.onStart(key);
    void this.executeProcess(key, translator);
  }

  onStart(key: string): void {
    this.change(key, { loading: true, status: ProcessStatus.InProgress, startedDate: now() });
    // onCompleted is one fixed function, so on recognises it and a second run adds nothing.
    this.on(key, ProcessStatus.Success, this.onCompleted);
    this.on(key, ProcessStatus.Failed, this.onCompleted);
    this.emit(key, ProcessStatus.InProgress);
    this.setNumberRunningProcess(this.numberRunningProcess + 1);
    this.setNumberUnreadProcess(this.numberUnreadProcess + 1);
  }

  async executeProcess(key: string, translator: TextTranslator): Promise<void> {
    const isSameSession = watchSession();
    let status = ProcessStatus.Success;
    let response: unknown;
    try {
      // A missing process function and a synchronous throw land in the catch as well and end as
      // Failed.
      response = await this.processes.get(key)!.process!();
    } catch (failure) {
      status = ProcessStatus.Failed;
      response = failure;
    }
    // The next user is told nothing of it, and nothing goes on with that user's session.
    if (!isSameSession()) this.change(key, { executed: true, notifyMe: false });
    // Has to follow the change above: onCompleted reads notifyMe from the map and runEndHandler
    // reads executed, and with these values neither toast nor handler follows.
    this.onFinish(key, status, response, translator);
  }

  onFinish(
    key: string,
    status: ProcessStatus,
    response: unknown,
    translator: TextTranslator,
  ): void {
    try {
      const record = this.change(key, { loading: false, response, status, endDate: now() });
      this.emit(key, status, record, translator);
    } finally {
      // Balances the count of onStart even if saving the record throws.
      this.setNumberRunningProcess(this.numberRunningProcess - 1);
    }
  }

  onCompleted = ({ key }: ProcessItem, translator: TextTranslator): void => {
    const { notifyMe } = this.processes.get(key)!;
    if (notifyMe) this.tellEnd(key, translator);
    else this.runEndHandler(key);
  };

  /** A handler is called once for each event, also when the process runs again. */
  on(key: string, status: ProcessStatus, handler: EventHandler): void {
    // The success of process 7 has the event 7/1.
    const event = `${key}/${status}`;
    const handlers = this.handlers.get(event) ?? [];
    // A new array, so that an emit looping over the old one does not see handlers added meanwhile.
    if (!handlers.includes(handler)) this.handlers.set(event, [...handlers, handler]);
  }

  emit(key: string, status: ProcessStatus, ...args: Parameters<EventHandler> | []): void {
    for (const handler of this.handlers.get(`${key}/${status}`) ?? []) {
      void runSafely(() => handler(...(args as Parameters<EventHandler>)));
    }
  }

  /** Runs what the caller wanted at the end, unless that has happened already. */
  runEndHandler(key: string): void {
    const record = this.getProcess(key);
    if (!record || record.executed) return;

    const { status, response, onSuccess, onError } = record;
    void runSafely(() => (status === ProcessStatus.Success ? onSuccess : onError)?.(response));
    // Set without waiting for the handler, and also when it fails or is missing.
    this.resolveProcess(key);
  }

  resolveProcess(key: string): void {
    this.change(key, { executed: true });
  }

  /**
   * Has an effect until the process ends, when onCompleted looks at it.
   */
  notifyMe(key: string): void {
    this.change(key, { notifyMe: true });
  }

  removeOldProcesses = (): void => {
    const keptProcesses = withoutOldProcesses(processStorage.getProcessList());
    // Unread may not exceed the records left to read.
    if (this.numberUnreadProcess > keptProcesses.length) {
      this.setNumberUnreadProcess(keptProcesses.length);
    }
    processStorage.saveProcessList(keptProcesses);
  };

  /**
   * Leaves executed false until the toast is pressed, so a card with both handlers can still
   * finish the process from the list.
   */
  private tellEnd(key: string, translator: TextTranslator): void {
    const { status, response, disabled } = this.processes.get(key)!;
    const [type, title, message] =
      status === ProcessStatus.Success
        ? (['success', 'Base_Success', 'Base_Loader_ProccessSuccessMessage'] as const)
        : (['error', 'Base_Error', 'Base_Loader_ProccessErrorMessage'] as const);
    showToastMessage({
      type,
      position: 'top',
      topOffset: statusBarHeight + TOAST_DISTANCE,
      text1: translator.t(title),
      text2: typeof response === 'string' ? response : translator.t(message),
      onPress: disabled ? undefined : () => this.runEndHandler(key),
    });
  }

  /**
   * Puts a new object in place of the old record; one fetched earlier with getProcess keeps its
   * old values.
   */
  private change(key: string, changes: Partial<ProcessItem>): ProcessItem {
    const record = this.processes.get(key);
    if (!record) throw new Error(notFound(key));
    return this.save({ ...record, ...changes });
  }

  private save(record: ProcessItem): ProcessItem {
    this.processes.set(record.key, record);
    processStorage.saveProcess(record);
    return record;
  }
}

export const processProvider = new ProcessProvider();
