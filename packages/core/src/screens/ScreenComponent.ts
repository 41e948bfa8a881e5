import type { ComponentType } from 'react';

/** A component that the navigation draws. */
// biome-ignore lint/suspicious/noExplicitAny: a list of screens holds components of all props.
export type ScreenComponent = ComponentType<any>;
