/**
 * Names the component that asked for a scan or a photo; only that component gets the result.
 * Without a key nothing can be asked for: two components without one would share their results.
 */
export type CaptureKey = string | null | undefined;
