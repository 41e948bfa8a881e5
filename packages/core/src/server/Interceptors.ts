/** Steps that every request, or every reply, goes through. */
export class Interceptors<Subject> {
  private readonly steps = new Map<number, (subject: Subject) => Subject>();
  private nextId = 0;

  /** Adds a step and gives the identifier to remove it by. */
  use(step: (subject: Subject) => Subject): number {
    this.steps.set(this.nextId, step);
    return this.nextId++;
  }

  eject(id: number): void {
    this.steps.delete(id);
  }

  run(subject: Subject): Subject {
    return [...this.steps.values()].reduce((result, step) => step(result), subject);
  }
}
