import { perSession } from '../server/openSession';
import { SessionQueue } from '../server/SessionQueue';
import { noteEntry } from '../store/unsavedEntries';
import { Subscribers } from '../values/Subscribers';
import type { FileSession } from './FileSession';
import type { FileUpload } from './FileUpload';
import type { MetaFile } from './MetaFile';
import { reportUploadFailure, withdrawUploadFailure } from './reportUploadFailure';
import { uploadBase64 } from './uploadBase64';

/** A file that is on its way to the server, or hasn't got there. */
export type UnsentFile = { file: FileUpload; hasFailed: boolean };

type Sending = UnsentFile & {
  session: FileSession;
  /** Puts the stored file where it belongs, and tells whether it is there. */
  attach: (stored: MetaFile) => Promise<boolean>;
  /**
   * Asked before a further try, where one more would be added twice: the first may have arrived, and
   * only its answer not.
   */
  isAttached?: (stored: MetaFile) => Promise<boolean>;
  stored?: MetaFile;
};

/**
 * Sends files one after the other, and keeps each until it has arrived: nobody has to sign or to
 * take a photo again because there was no network.
 */
export class FileSender {
  private files: readonly Sending[] = [];
  private queue = new SessionQueue();
  private dropCount = 0;
  /** Of a file of its own: those of other senders may still not get through. */
  private hasToldFailure = false;
  private readonly subscribers = new Subscribers<void>();

  subscribe = (callback: () => void) => this.subscribers.add(callback);

  getFiles = (): readonly UnsentFile[] => this.files;

  send(file: FileUpload, task: Pick<Sending, 'session' | 'attach' | 'isAttached'>): void {
    this.change([...this.files, { ...task, file, hasFailed: false }]);
    this.sendInTurn(file);
  }

  sendAgain(file: FileUpload): void {
    this.renew(file, { hasFailed: false });
    this.sendInTurn(file);
  }

  /** Gives a file up, also while it is being sent. */
  drop(file: FileUpload): void {
    this.dropCount += 1;
    this.remove(file);
    // The next one needn't wait for a server that doesn't answer.
    if (this.files.length === 0) this.queue = new SessionQueue();
  }

  /** Tries again what has failed, waits for all, and tells whether everything has arrived. */
  finish(): Promise<boolean> {
    const { dropCount } = this;
    for (const { file, hasFailed } of this.files) {
      if (hasFailed) this.sendAgain(file);
    }
    return new Promise((resolve) => {
      const stopWaiting = this.subscribe(() => check());
      const check = () => {
        if (!this.files.every(({ hasFailed }) => hasFailed)) return;
        stopWaiting();
        resolve(this.files.length === 0 && this.dropCount === dropCount);
      };
      check();
    });
  }

  private sendInTurn(file: FileUpload) {
    void this.queue.add(() => this.run(file));
  }

  private async run(file: FileUpload) {
    const sending = this.find(file);
    if (!sending) return;
    try {
      if (sending.stored && (await sending.isAttached?.(sending.stored))) return this.remove(file);
      const stored = sending.stored ?? (await uploadBase64(file, sending.session));
      // A further try finds it there.
      this.renew(file, { stored });
      if (!stored || !this.find(file)) return;
      if (await sending.attach(stored)) this.remove(file);
      else this.renew(file, { hasFailed: true });
    } catch (failure) {
      // Whoever has given it up isn't concerned.
      if (this.find(file)) this.tellFailure(failure);
      this.renew(file, { hasFailed: true });
    }
  }

  private find = (file: FileUpload) => this.files.find((sending) => sending.file === file);

  private remove(file: FileUpload) {
    this.change(this.files.filter((other) => other.file !== file));
    if (!this.hasToldFailure || this.files.some(({ hasFailed }) => hasFailed)) return;
    this.hasToldFailure = false;
    withdrawUploadFailure();
  }

  private tellFailure(failure: unknown) {
    this.hasToldFailure = true;
    reportUploadFailure(failure);
  }

  private renew(file: FileUpload, change: Partial<Sending>) {
    this.change(this.files.map((other) => (other.file === file ? { ...other, ...change } : other)));
  }

  private change(files: readonly Sending[]) {
    this.files = files;
    this.subscribers.notify();
  }
}

/**
 * The senders of files that outlive their screen, one for each record: who walks off to find a network
 * finds his files again. A logout asks before it takes them along. To be called outside of components.
 */
export function createFileSenders(): (recordId: number) => FileSender {
  const getSenders = perSession(() => {
    const senders = new Map<number, FileSender>();
    const getNames = () =>
      [...senders.values()].flatMap((sender) => sender.getFiles().map(({ file }) => file.name));
    noteEntry({ isUnsaved: () => getNames().length > 0, getNames });
    return senders;
  });
  return (recordId) => {
    const senders = getSenders();
    const sender = senders.get(recordId) ?? new FileSender();
    senders.set(recordId, sender);
    return sender;
  };
}
