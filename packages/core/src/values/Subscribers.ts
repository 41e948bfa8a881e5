type Callback<Content> = (content: Content) => void;

/**
 * Who wants to hear of a registry's changes, in the order in which they asked. A registry's own
 * function for it gives back what `add` gives, so that components follow it with
 * `useSyncExternalStore(registry.register, registry.getContent)`.
 */
export class Subscribers<Content> {
  private callbacks: Callback<Content>[] = [];

  /** Gives the function that ends it. */
  add(callback: Callback<Content>): () => void {
    this.callbacks = [...this.callbacks, callback];
    return () => this.remove(callback);
  }

  remove(callback: Callback<Content>): void {
    this.callbacks = this.callbacks.filter((other) => other !== callback);
  }

  notify(content: Content): void {
    for (const callback of this.callbacks) callback(content);
  }
}
