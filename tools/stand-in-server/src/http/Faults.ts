/** What to do to calls that match, instead of or before answering them. */
export type Fault = {
  /** Only calls of this method. */
  method?: string;
  /** Only calls whose path contains this text. */
  path?: string;
  /** Only calls whose path ends with this text: the name of a model means its writes, not its reads. */
  end?: string;
  /** How many calls it strikes: 1 unless told otherwise, null for all. */
  times?: number | null;
  /** Milliseconds before anything else happens. */
  delay?: number;
  /** The call is never answered. */
  silent?: boolean;
  /** HTTP status of the refusal. */
  status?: number;
  /** The server's message: with `status` in the refusal's body, else as a status -1 reply. */
  message?: string;
  title?: string;
  /** The work is done, and only then the answer is spoilt. */
  afterWork?: boolean;
};

export class Faults {
  private faults: Fault[] = [];

  add(fault: Fault): void {
    this.faults.push({ times: 1, ...fault });
  }

  clear(): void {
    this.faults = [];
  }

  /** The first fault that strikes this call, counted down. */
  strike(method: string, path: string): Fault | undefined {
    const fault = this.faults.find(
      (candidate) =>
        (!candidate.method || candidate.method.toUpperCase() === method) &&
        path.includes(candidate.path ?? '') &&
        path.endsWith(candidate.end ?? ''),
    );
    if (fault && typeof fault.times === 'number') {
      fault.times -= 1;
      if (fault.times <= 0) this.faults = this.faults.filter((candidate) => candidate !== fault);
    }
    return fault;
  }
}
