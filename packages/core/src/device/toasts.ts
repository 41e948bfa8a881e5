import { Subscribers } from '../values/Subscribers';
import { toastProvider } from './toastProvider';

export type ToastRequest = {
  type: 'success' | 'error' | 'neutral';
  position: 'bottom' | 'top';
  bottomOffset?: number;
  topOffset?: number;
  text1: string;
  text2: string;
  onPress?: () => void;
  /** Not worth covering a toast that tells more, such as that something was not saved. */
  givesWay?: boolean;
  /** What it is about: a later word on the same takes the place of an earlier one, also of an error. */
  subject?: string;
  /** Tells of work under way: it stays until this ends, unless there is something else to tell. */
  until?: Promise<unknown>;
};

/** A toast covers buttons: good news is read at a glance, bad news takes longer. */
const VISIBLE_MS = { success: 2000, neutral: 4000, error: 4000 };

/** `key` tells two with the same words apart. */
export type ShownToast = ToastRequest & { key: number };

type Host = object;

/**
 * The toast that the user sees, and those behind it. An error keeps its time to be read: what comes
 * meanwhile waits, and of good news only the latest.
 */
class Toasts {
  private count = 0;
  private shown: ShownToast | null = null;
  private waiting: ShownToast[] = [];
  private timer?: ReturnType<typeof setTimeout>;
  /** The last one is in front. */
  private hosts: Host[] = [];
  private readonly subscribers = new Subscribers<void>();

  readonly register = (callback: () => void) => this.subscribers.add(callback);

  /** The toast, for the host in front of the user. */
  getShownIn = (host: Host) => (this.hosts.at(-1) === host ? this.shown : null);

  /** Gives the function that takes it away; its toast then appears in the next one. */
  addHost(host: Host, { isInPopup }: { isInPopup: boolean }): () => void {
    this.hosts = isInPopup ? [...this.hosts, host] : [host, ...this.hosts];
    this.subscribers.notify();
    return () => {
      this.hosts = this.hosts.filter((other) => other !== host);
      this.subscribers.notify();
    };
  }

  show(request: ToastRequest): void {
    const { shown } = this;
    const toast = { ...request, key: this.count++ };
    const isOutdated = (other: ToastRequest) =>
      request.subject !== undefined && other.subject === request.subject;
    this.waiting = this.waiting.filter((other) => !isOutdated(other));
    void request.until?.finally(() => this.end(toast));

    const isHeldBack = shown !== null && !shown.givesWay && !isOutdated(shown);
    if (isHeldBack && request.givesWay) return;
    if (isHeldBack && shown.type === 'error') {
      this.waiting = [...this.waiting.filter(({ type }) => type === 'error'), toast];
    } else this.display(toast);
  }

  end(toast: ShownToast): void {
    this.waiting = this.waiting.filter((other) => other !== toast);
    if (this.shown === toast) this.display(this.waiting.shift() ?? null);
  }

  withdraw(subject: string): void {
    for (const toast of [...this.waiting, this.shown]) {
      if (toast?.subject === subject) this.end(toast);
    }
  }

  dropWaiting(): void {
    this.waiting = [];
  }

  private display(toast: ShownToast | null): void {
    clearTimeout(this.timer);
    this.shown = toast;
    if (toast) {
      const { type, text1, text2, until } = toast;
      toastProvider.setData({ title: text1, message: text2, type });
      if (!until) this.timer = setTimeout(() => this.end(toast), VISIBLE_MS[type]);
    }
    this.subscribers.notify();
  }
}

export const toasts = new Toasts();
