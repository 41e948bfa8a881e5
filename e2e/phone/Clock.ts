type Timer = { run: () => void; due: number; interval?: number; handle?: NodeJS.Timeout };

/**
 * The app's time and timers. As in `JavaTimerManager.kt` the timers stand still while the app is in
 * the background, and what has come due meanwhile runs at once when it is back.
 */
export class Clock {
  /** By how much the phone is ahead of the test, in milliseconds. */
  ahead = 0;
  private readonly timers = new Map<number, Timer>();
  private lastId = 0;
  private isPaused = false;

  /** Since the phone was started. */
  getUptime = () => performance.now() + this.ahead;

  private wait(id: number, timer: Timer) {
    if (this.isPaused) return;
    timer.handle = setTimeout(
      () => {
        if (timer.interval === undefined) this.timers.delete(id);
        else {
          timer.due = this.getUptime() + timer.interval;
          this.wait(id, timer);
        }
        timer.run();
      },
      Math.max(0, timer.due - this.getUptime()),
    );
  }

  private add(run: () => void, delay = 0, interval?: number) {
    const id = ++this.lastId;
    const timer = { run, due: this.getUptime() + delay, interval };
    this.timers.set(id, timer);
    this.wait(id, timer);
    return id;
  }

  private clear = (id: number) => {
    clearTimeout(this.timers.get(id)?.handle);
    this.timers.delete(id);
  };

  pause() {
    this.isPaused = true;
    for (const { handle } of this.timers.values()) clearTimeout(handle);
  }

  resume() {
    this.isPaused = false;
    for (const [id, timer] of this.timers) this.wait(id, timer);
  }

  /** For good: the app is closed. */
  stop() {
    this.pause();
    this.timers.clear();
  }

  private createDate() {
    const getNow = () => Date.now() + this.ahead;
    return class extends Date {
      static override now = getNow;

      constructor(...values: unknown[]) {
        super(...((values.length === 0 ? [getNow()] : values) as [number]));
      }
    };
  }

  readonly globals = {
    Date: this.createDate(),
    setTimeout: (run: (...values: unknown[]) => void, delay?: number, ...values: unknown[]) =>
      this.add(() => run(...values), delay),
    setInterval: (run: (...values: unknown[]) => void, interval = 0, ...values: unknown[]) =>
      this.add(() => run(...values), interval, interval),
    requestAnimationFrame: (run: (time: number) => void) =>
      this.add(() => run(this.getUptime()), 16),
    clearTimeout: this.clear,
    clearInterval: this.clear,
    cancelAnimationFrame: this.clear,
    queueMicrotask,
  };
}
