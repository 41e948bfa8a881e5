/**
 * A native module that changes only what one sees, hears or feels of the app: whatever it is asked
 * to do counts as done, and gives the same kind of answer.
 */
export const quietModule = (known: object = {}, answer: () => unknown = () => undefined): object =>
  new Proxy(
    { getConstants: () => ({}), ...known },
    { get: (module, name) => (name in module ? Reflect.get(module, name) : answer) },
  );
