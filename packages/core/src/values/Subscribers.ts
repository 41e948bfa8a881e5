type Callback<Content> = (content: Content) => void;

/** Who wants to hear of a registry's changes, in the order in which they asked. */
export class Subscribers<Content> {
  private callbacks: Callback<Content>[] = [];

  add(callback: Callback<Content>): void {
    this.callbacks = [...this.callbacks, callback];
  }

  remove(callback: Callback<Content>): void {
    this.callbacks = this.callbacks.filter((other) => other !== callback);
  }

  notify(content: Content): void {
    for (const callback of this.callbacks) callback(content);
  }
}
