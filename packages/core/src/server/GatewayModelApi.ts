/*
 * Joins several read channels into one. `init` and `reset` go to every channel, available or not,
 * while the other calls pick a channel anew each time, so two reads in a row may be served by
 * different ones.
 */
import { firstAvailable } from './firstAvailable';
import type { ModelApi } from './ModelApi';

/**
 * Taken from the interface, so the signatures below follow any change to `ModelApi`.
 */
type Options<Name extends keyof ModelApi> = Parameters<ModelApi[Name]>[0];

/** Passes each read to the first of its channels that is available. */
export class GatewayModelApi implements ModelApi {
  constructor(private apis: ModelApi[]) {}

  init() {
    // What `init` returns isn't awaited, so a channel may still be starting when this ends.
    for (const api of this.apis) api.init();
  }

  reset() {
    for (const api of this.apis) api.reset();
  }

  insert = async (options: Options<'insert'>) => (await firstAvailable(this.apis)).insert(options);
  isAvailable = async () => (await firstAvailable(this.apis)).isAvailable();
  getAll = async (options: Options<'getAll'>) => (await firstAvailable(this.apis)).getAll(options);
  get = async (options: Options<'get'>) => (await firstAvailable(this.apis)).get(options);
  fetch = async (options: Options<'fetch'>) => (await firstAvailable(this.apis)).fetch(options);
  search = async (options: Options<'search'>) => (await firstAvailable(this.apis)).search(options);
}
