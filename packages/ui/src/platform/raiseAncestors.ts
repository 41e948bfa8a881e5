/** Phones only order containers with a shadow among each other: these lift themselves. */
export const raiseAncestors = (_view: unknown) => () => {};
